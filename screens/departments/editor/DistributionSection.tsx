/*
 * Draws the part of the department form that sets `co`, the order in which members are rung, and
 * `cd`, the seconds that one member rings. Neither value is kept here: a choice goes to
 * `form.handleChange` and comes back through `form.values`. What may be chosen depends on the
 * partner and on the `algorithms` of the loaded record.
 */
import { Keyboard } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { isHarvik } from '@/core/config/partner'
import type { Distribution } from '@/core/requests/departments'
import { capitalize } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import { SelectRow } from '@/ui/rows/SelectRow'
import { Section } from '@/ui/texts/Section'
import { getOrders, getRingTimes, toChoices } from '../departmentWords'
import { blockerPopup } from './blockerPopup'
import type { GroupForm } from './useGroupForm'

/**
 * NOBODY isn't offered, yet a loaded department may have it: the row then shows its text while no
 * entry is the selected one.
 */
const orders = ['ALL', 'EVENLY', 'BYORDER', 'WATERFALL'] as const

/** Whose phone rings, and for how long. */
export function DistributionSection({ form }: { form: GroupForm }) {
  const texts = useTexts()
  const { co, cd } = form.values
  const { algorithms = {}, isManager = false } = form.loaded
  // With `algorithms` missing, the empty default blocks both ALL and EVENLY for this partner, in
  // line with findFirstOrder, which then starts a new department with BYORDER.
  const isBlocked = (key: Distribution) =>
    isHarvik() && ((key === 'ALL' && !algorithms.all) || (key === 'EVENLY' && !algorithms.evenly))

  const help: Record<Distribution, string> = {
    ALL: texts.GROUP_ORDER_ALL_INFO,
    EVENLY: texts.GROUP_ORDER_EVENLY_INFO,
    BYORDER: texts.GROUP_ORDER_BYORDER_INFO,
    WATERFALL: texts.GROUP_ORDER_WATERFALL_INFO,
    NOBODY: texts.GROUPS_ORDER_NOBODY,
  }

  function choose(key: Distribution) {
    analyticsEvent('edit_group_distr', 'type', key.toLowerCase())
    form.handleChange(key, 'co')
  }
  function chooseTime(seconds: number) {
    analyticsEvent('no_answer_interval', 'interval', `${seconds}s`)
    form.handleChange(seconds, 'cd')
  }

  // Hiding the ring time leaves `cd` alone, so going from BYORDER to ALL and back keeps the
  // seconds.
  return (
    <Section hasRows title={texts.GROUP_INNER_FORWARDER} help={help[co]}>
      <SelectRow<Distribution>
        testID="group_order"
        value={capitalize(getOrders()[co])}
        items={orders.map(key => ({ key, text: capitalize(getOrders()[key]), isBlocked: isBlocked(key) }))}
        selectedKey={co}
        onOpen={Keyboard.dismiss}
        onSelect={choose}
        onBlocked={key => blockerPopup(key === 'ALL' ? 'ALL' : 'EVENLY', isManager)}
      />
      {co !== 'ALL' && co !== 'NOBODY' && (
        <SelectRow
          testID="group_ring_time"
          items={toChoices(getRingTimes())}
          selectedKey={cd}
          onOpen={Keyboard.dismiss}
          onSelect={chooseTime}
        />
      )}
    </Section>
  )
}
