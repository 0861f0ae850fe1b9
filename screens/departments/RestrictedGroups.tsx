import { PLAN } from '@/core/config/plans'
import { useTexts } from '@/texts/useTexts'
import { ScrollViewWrapper } from '@/ui/pages/ScrollViews'
import { GrayBoxIcon, GrayBoxImage } from '@/ui/surfaces/GrayBox'
import { TelnumLink } from '@/ui/texts/TelnumLink'
import { P } from '@/ui/texts/Typography'
import { UniversalH2 } from '@/ui/texts/UniversalH2'

/** Tells what departments are, and how a company whose version has none gets them. */
export function RestrictedGroups({ plan }: { plan: string | undefined }) {
  const texts = useTexts()
  const isIndividual = plan === PLAN.INDIVIDUAL
  return (
    <ScrollViewWrapper testID="no_departments">
      <GrayBoxIcon icon={{ name: 'department' }}>
        <UniversalH2 style={{ marginBottom: 10 }}>{texts.GROUPS_RESTRICT_TITLE}</UniversalH2>
        <P>{texts.GROUPS_RESTRICT_TEXT1}</P>
        <GrayBoxImage
          sourceName="groups-not-avaliable"
          originalWidth={1088}
          originalHeight={1240}
          resizeMode="contain"
        />
        <P>{isIndividual ? texts.GROUPS_RESTRICT_TEXT2_INDIVIDUAL : texts.GROUPS_RESTRICT_TEXT2}</P>
        {isIndividual && <TelnumLink />}
      </GrayBoxIcon>
    </ScrollViewWrapper>
  )
}
