import { lightTick } from '@/platform/haptics'
import { isIos } from '@/platform/look'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import type { UniversalRowProps } from '@/ui/rows/universalRowProps'

/** A row of a call's card. One that leads somewhere does so at once. */
export const SimpleUniversalRow = (row: UniversalRowProps) => (
  <UniversalRow
    {...row}
    rightIcon={row.onPress && { name: 'magnifier_bordered' }}
    onPressIn={isIos && row.onPress ? lightTick : undefined}
    allowDoubleClick
    disableBottomLine
  />
)
