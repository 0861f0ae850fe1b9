import { isOptionGotByPhone, PLAN } from '@/core/config/plans'
import { useTexts } from '@/texts/useTexts'
import { GrayBoxIcon, GrayBoxImage } from '@/ui/surfaces/GrayBox'
import { TelnumLink } from '@/ui/texts/TelnumLink'
import { P } from '@/ui/texts/Typography'
import { UniversalH2 } from '@/ui/texts/UniversalH2'

/** Why there are no integrations, and who can change that. */
export function ServiceOff({ plan }: { plan: string | undefined }) {
  const texts = useTexts()
  const isLight = plan === PLAN.LIGHT
  const isIndividual = plan === PLAN.INDIVIDUAL
  const way =
    (isLight && texts.CRM_NEED_TURN_ON_TEXT_LIGHT_ONE) ||
    (isIndividual && texts.CRM_NEED_TURN_ON_TEXT_INDIVIDUAL_ONE) ||
    texts.CRM_NEED_TURN_ON_TEXT_ONE

  return (
    <GrayBoxIcon icon={{ name: 'integration' }}>
      <UniversalH2 customStyles={{ marginBottom: 10 }}>
        {isLight || isIndividual ? texts.CRM_ISNOTAVIALIABLE : texts.CRM_NEED_TURN_ON}
      </UniversalH2>
      <P>{texts.CRM_NEED_TURN_ON_TEXT_TWO}</P>
      <GrayBoxImage sourceName="crms" originalWidth={867} originalHeight={216} resizeMode="contain" />
      <P>{way}</P>
      {isOptionGotByPhone(plan) && <TelnumLink />}
    </GrayBoxIcon>
  )
}
