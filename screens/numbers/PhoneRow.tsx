import { memo } from 'react'
import type { TelnumSummary } from '@/core/requests/numbers'
import { useTexts } from '@/texts/useTexts'
import { linkedIcon } from '@/ui/icons/icons'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'

interface PhoneRowProps {
  number: TelnumSummary
  search: string
  /** Of the company's own numbers, or of those of other operators. */
  isLast: boolean
  onPress: (number: TelnumSummary) => void
}

const modes = {
  a: { textKey: 'TELNUMS_TYPE_ALL_DAY', icon: { name: 'full_time' } },
  s: { textKey: 'TELNUMS_TYPE_SCHEDULE', icon: { name: 'schedule' } },
  off: { textKey: 'TELNUMS_TYPE_OFF', icon: { name: 'call_error', color: 'ERROR' } },
} as const

/** A number with its name, and when it is answered. */
export const PhoneRow = memo(function PhoneRow({ number, search, isLast, onPress }: PhoneRowProps) {
  const texts = useTexts()
  const { tn, ftn, tnn, t, abc, fabc } = number
  const { textKey, icon } = (t && modes[t]) || modes.off
  return (
    <UniversalRowPhone
      testID={`phone_${tn}`}
      leftIcon={icon}
      leftText={tnn || ftn}
      leftMiddleText={[tnn ? ftn : '', { text: fabc ?? abc, icon: linkedIcon }]}
      leftSmallText={texts[textKey]}
      searchValue={search}
      rightIcon={{ name: 'angle_right', color: 'MIST15' }}
      lineColor="MIST10"
      disableBottomLine={isLast}
      nextSceneKey="phoneItem"
      onPress={() => onPress(number)}
    />
  )
})
