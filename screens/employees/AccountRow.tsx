import { memo } from 'react'
import { userRoleName } from '@/core/access/roles'
import { getAvatar } from '@/core/exchange/accountAddress'
import type { AccountRecord } from '@/core/requests/employees'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { UniversalRow } from '@/ui/rows/UniversalRow'

interface AccountRowProps {
  employee: AccountRecord
  domain: string
  search: string
  onPress: (login: string) => void
}

/** An employee with picture, position and role. */
export const AccountRow = memo(function AccountRow({ employee, domain, search, onPress }: AccountRowProps) {
  const { l, n, j, r, userRole, sip } = employee
  return (
    <UniversalRow
      testID={`account_${l}`}
      leftImageUrl={getAvatar(l, domain)}
      indicator={sip ? 'active' : 'disabled'}
      leftText={replaceSpacesWithOne(n)}
      searchValue={search}
      leftSmallText={j}
      extra={{ grayRectangleText: userRoleName(userRole ?? r) }}
      rightIcon={{ name: 'angle_right', color: 'MIST15' }}
      nextSceneKey="accountProfile"
      onPress={() => onPress(l)}
    />
  )
})
