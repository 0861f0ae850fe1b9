import { PLAN } from '@/core/config/plans'
import { useTexts } from '@/texts/useTexts'
import { GrayBoxIcon, GrayBoxImage } from '@/ui/GrayBox'
import { ScrollViewWrapper } from '@/ui/ScrollViews'
import { TelnumLink } from '@/ui/TelnumLink'
import { P } from '@/ui/Typography'
import { UniversalH2 } from '@/ui/UniversalH2'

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
