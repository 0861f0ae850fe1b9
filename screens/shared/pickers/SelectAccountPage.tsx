import { useMemo } from 'react'
import { useOpened } from '@/core/analytics/useOpened'
import { useSnapshot } from '@/core/loading/useLoad'
import { getAccounts, type AccountRecord } from '@/core/requests/employees'
import { useDomain } from '@/core/store/useDomain'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { chosenFirst } from './chosenFirst'
import { EmployeeChoice } from './EmployeeChoice'
import { PickerHint } from './PickerHint'
import type { PickerProps } from './types'
import { usePick } from './usePick'

/** Picks one employee. */
export function SelectAccountPage({ title, selectedKey, selectedMethod, topText }: PickerProps) {
  const texts = useTexts()
  const domain = useDomain()
  const loaded = useSnapshot(getAccounts())
  const users = loaded.data?.users
  const { rows, isChosen, hasChosen } = useMemo(
    () => chosenFirst(users ?? [], loginOf, selectedKey),
    [users, selectedKey],
  )
  const pick = usePick(selectedMethod)

  useOpened('Phone_SelectAccountPage')

  return (
    <Page
      title={title}
      loaded={{ ...loaded, data: users }}
      log={{ tag: 'getPhoneAccounts', step: 'getPhoneAccounts' }}
      placeholder={<SectionListLoading withoutSectionHeader placeholder={texts.SEARCH_NAME_PLACEHOLDER} />}
      list={
        <SearchList
          testID="employees"
          data={rows}
          keyOf={loginOf}
          textOf={nameOf}
          isPinned={isChosen}
          placeholder={texts.SEARCH_NAME_PLACEHOLDER}
          hint={!hasChosen && <PickerHint text={topText} />}
          renderRow={(employee, search) => (
            <EmployeeChoice
              employee={employee}
              domain={domain}
              search={search}
              isChosen={isChosen(employee)}
              onPress={isChosen(employee) ? undefined : ({ l, n }) => pick(l, n)}
            />
          )}
        />
      }
    />
  )
}

const loginOf = ({ l }: AccountRecord) => l
const nameOf = ({ n }: AccountRecord) => n
