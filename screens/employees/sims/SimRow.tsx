import type { SimRecord } from '@/core/requests/sims'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { linkedIcon, type Icon } from '@/ui/icons/icons'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'
import { cardNumber, linkedNumber, modeOf, type SimMode } from './simMode'

const icons: Record<SimMode, Icon> = {
  employee: { name: 'manager', size: 30, color: 'TEXT' },
  company: { name: 'public_number', size: 30, color: 'TEXT' },
  off: { name: 'sim_card_off', size: 30, color: 'ERROR' },
}

/** A card with its number, the number that leads to it, and whom it serves. */
export function SimRow({ card, search, onPress }: { card: SimRecord; search: string; onPress: () => void }) {
  const texts = useTexts()
  const mode = modeOf(card.t)
  const holder = {
    employee: replaceSpacesWithOne(card.rn),
    company: texts.SETTINGS_SIM_CARD_COMPANY,
    off: texts.SETTINGS_NO_SIM_CARD,
  }
  return (
    <UniversalRowPhone
      testID={`sim_${card.tn}`}
      leftIcon={icons[mode]}
      leftText={cardNumber(card)}
      leftMiddleText={[{ text: linkedNumber(card), icon: linkedIcon }]}
      leftSmallText={holder[mode]}
      searchValue={search}
      isPhone
      rightIcon={{ name: 'angle_right', color: 'MIST15' }}
      nextSceneKey="simCard"
      onPress={onPress}
    />
  )
}
