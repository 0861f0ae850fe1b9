import { useTexts } from '@/texts/useTexts'
import { ViewCard } from '@/ui/pages/Layout'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { P } from '@/ui/texts/Typography'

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
