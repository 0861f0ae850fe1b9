import { memo } from 'react'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { getAvatar } from '@/core/utils/screens'
import { UniversalRow } from '@/ui/UniversalRow'
import { isOthers, type EmployeeStatisticRow } from './employees'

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
      leftSmallText={post || ' '}
      rightText={value}
      rightTextWidth={VALUE_WIDTH}
      rightIcon={{ name: 'angle_right', color: hasCard ? 'MIST15' : 'transparent' }}
      nextSceneKey="statisticCard"
      onPress={hasCard ? () => onPress(login) : undefined}
    />
  )
})

/** Room for hundreds of hours. */
export const VALUE_WIDTH = 100
