/*
 * Edits the two settings that belong to the number and not to one of its routes: its name and its
 * mode. Both are kept by the routing passed in, so the rows hold no state, and a new mode is
 * reported to analytics before it is set.
 */
import { analyticsEvent } from '@/core/analytics/events'
import { useTexts } from '@/texts/useTexts'
import { Input } from '@/ui/fields/Input'
import { StyledPadding } from '@/ui/pages/Layout'
import { SelectRow } from '@/ui/rows/SelectRow'
import type { Mode } from '../routing/convertRouting'
import type { Routing } from '../routing/useRouting'

/**
 * Counted in characters; the field takes no longer input.
 */
const LONGEST_NAME = 40

/** The name of a number, and when it is answered. */
export function ModeRows({ routing: { name, rename, mode, setMode } }: { routing: Routing }) {
  const texts = useTexts()

  // Analytics has its own words for the modes: 'scheduler' is sent as 'schedule', 'group' as
  // '24h'.
  function choose(next: Mode) {
    analyticsEvent('change_mode', 'mode', next === 'scheduler' ? 'schedule' : '24h')
    setMode(next)
  }
  return (
    <>
      <StyledPadding paddingTop={20} paddingBottom={10}>
        <Input
          testID="phone_name"
          placeholder={texts.TELNUM_NAME}
          maxLength={LONGEST_NAME}
          value={name}
          onChangeText={rename}
        />
      </StyledPadding>
      <SelectRow
        testID="phone_mode_choice"
        title={texts.TELNUMS_MODE}
        rightTextWidth={200}
        items={[
          { key: 'scheduler', text: texts.TELNUMS_EDIT_BYSHEDULE },
          { key: 'group', text: texts.TELNUMS_EDIT_24H },
        ]}
        selectedKey={mode}
        onSelect={choose}
      />
    </>
  )
}
