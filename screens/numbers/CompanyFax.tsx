import { useTexts } from '@/texts/useTexts'
import { CommonTitle } from '@/ui/CommonTitle'
import { ViewCard } from '@/ui/Layout'
import { P } from '@/ui/Typography'

/** The fax itself is set up elsewhere. */
export function CompanyFax() {
  const texts = useTexts()
  return (
    <>
      <CommonTitle>{texts.FAX_COMPANY}</CommonTitle>
      <ViewCard leftRightMargin>
        <P>{texts.FAX_COMPANY_TEXT}</P>
      </ViewCard>
    </>
  )
}
