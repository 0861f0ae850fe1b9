import { memo } from 'react'
import { getAvatar } from '@/core/exchange/accountAddress'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { VALUE_WIDTH } from '../valueWidth'
import { isOthers, type EmployeeStatisticRow } from './employees'

/** Nothing to see, yet as high as a line; a blank would be cut off. */
const EMPTY_LINE = '\u200b'

interface EmployeeRowProps {
  employee: EmployeeStatisticRow
  /** Calls or talk time. */
  value: string
  domain: string
  onPress: (login: string) => void
}

/** An employee in the ranking. The others, who are no employees, have no card of their own to open. */
export const EmployeeRow = memo(function EmployeeRow({ employee, value, domain, onPress }: EmployeeRowProps) {
  const { login, name, post } = employee
  const hasCard = !isOthers(employee)
  return (
    <UniversalRow
      testID="employee"
      leftImageUrl={getAvatar(login, domain)}
      leftText={replaceSpacesWithOne(name)}
      leftSmallText={post.trim() || EMPTY_LINE}
      rightText={value}
      rightTextWidth={VALUE_WIDTH}
      rightIcon={{ name: 'angle_right', color: hasCard ? 'MIST15' : 'transparent' }}
      nextSceneKey="statisticCard"
      onPress={hasCard ? () => onPress(login) : undefined}
    />
  )
})
