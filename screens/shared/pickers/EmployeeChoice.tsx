import { memo } from 'react'
import { userRoleName } from '@/core/access/roles'
import { getAvatar } from '@/core/exchange/accountAddress'
import type { AccountRecord } from '@/core/requests/employees'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'

interface EmployeeChoiceProps {
  employee: AccountRecord
  domain: string
  search: string
  isChosen: boolean
  /** Any number of them can be chosen. */
  isTick?: boolean
  disableBottomLine?: boolean
  /** Stays the same from one drawing to the next, or all rows are drawn again with every choice. */
  onPress?: (employee: AccountRecord) => void
}

/** An employee who can be chosen among thousands: only the row that changes is drawn again. */
export const EmployeeChoice = memo(function EmployeeChoice(props: EmployeeChoiceProps) {
  const { employee, domain, search, onPress, ...row } = props
  const { l, n, j, r, userRole = r } = employee
  return (
    <ChoiceRow
      {...row}
      testID={`account_${l}`}
      leftImageUrl={getAvatar(l, domain)}
      title={replaceSpacesWithOne(n)}
      searchValue={search}
      leftSmallText={j}
      extra={{ grayRectangleText: userRoleName(userRole) }}
      onPress={onPress && (() => onPress(employee))}
    />
  )
})
