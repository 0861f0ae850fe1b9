import { Fragment } from 'react'
import type { IconName } from '@/assets/icon_sets/names'
import { analyticsEvent } from '@/core/analytics/events'
import type { GroupInfo } from '@/core/requests/departments'
import { capitalize } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import { RoundedWrapper } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { getAdvancedText, getOrders, getTimeoutActions, timeOutAction } from '../departmentWords'

interface Detail {
  icon: IconName
  label: string
  value: string
  /** Its name in the reports. */
  place: string
}

/** How a department can be called, and what becomes of its calls. */
export function GroupDetails({ group: { ext, co, tmd, adv } }: { group: GroupInfo }) {
  const texts = useTexts()
  const orders = getOrders()
  const order = (co && orders[co]) ?? orders.NOBODY
  const details: Detail[] = [
    { icon: 'phone', label: texts.GROUPS_INNER_NUM, value: ext ?? '', place: 'num' },
    { icon: 'call_sharing', label: texts.GROUPS_DIRRECTION_TYPE, value: capitalize(order), place: 'rout' },
    {
      icon: 'voicemail',
      label: texts.GROUPS_NO_ANS,
      value: getTimeoutActions()[timeOutAction(tmd)],
      place: 'no_answer',
    },
  ]
  if (adv) {
    details.push({
      icon: 'busy_client',
      label: texts.GROUPS_FOR_CLIENTS,
      value: getAdvancedText(adv),
      place: 'impatient',
    })
  }
  return (
    <RoundedWrapper>
      {details.map(({ icon, label, value, place }, index) => (
        <Fragment key={icon}>
          {index > 0 && <HorisontalLine leftRightMargin />}
          <UniversalRow
            disableBottomLine
            testID={`group_${place}`}
            leftIcon={{ name: icon }}
            leftText={value}
            leftSmallText={label}
            analyticsEvent={() => analyticsEvent('click_group', 'place', place)}
          />
        </Fragment>
      ))}
    </RoundedWrapper>
  )
}
