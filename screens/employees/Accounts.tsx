import { useCallback } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { getAccounts, type AccountRecord } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { useDomain } from '@/core/store/useDomain'
import { useTexts } from '@/texts/useTexts'
import { clearData } from '@/ui/icons/ImageHelper'
import { SearchList } from '@/ui/lists/SearchList'
import { NavButton } from '@/ui/pages/NavButton'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { AccountRow } from './AccountRow'
import { useAddition } from './useAddition'

export interface AccountsProps {
  canAddAccount?: boolean
  canDeleteAccount?: boolean
}

/** Everybody who works in the company. */
export function Accounts({ canAddAccount, canDeleteAccount = false }: AccountsProps) {
  const texts = useTexts()
  const domain = useDomain()
  const answer = useAnswer(getAccounts())
  const employees = answer.data?.users
  const openCard = useCallback(
    (login: string) => SceneRouter.open('accountProfile', { login, canDeleteAccount }),
    [canDeleteAccount],
  )

  useOpened('Accounts', ampEvents.SETTINGS_ACCOUNTS)

  function refresh() {
    clearData()
    analyticsEvent('pull_to_refresh', 'screen', 'Accounts')
    void answer.reload()
  }

  return (
    <Page
      hasTabBar
      title={texts.SETTINGS_ACCOUNTS}
      back={{ action: 'settings' }}
      right={canAddAccount && <AddButton count={employees?.length} />}
      loaded={{ ...answer, data: employees }}
      log={{ tag: 'Accounts', step: 'Accounts getAccounts' }}
      placeholder={<SectionListLoading withoutSectionHeader placeholder={texts.SEARCH_NAME_PLACEHOLDER} />}
      list={
        <SearchList
          testID="accounts"
          data={employees ?? []}
          keyOf={({ l }) => l}
          usualHeight={102}
          textOf={nameOf}
          placeholder={texts.SEARCH_NAME_PLACEHOLDER}
          onSearch={() => amplitudeEvent(ampEvents.SEARCH, { screen: 'Accounts' })}
          refreshing={answer.isRefreshing}
          onRefresh={refresh}
          renderRow={(employee, search) => (
            <AccountRow employee={employee} domain={domain} search={search} onPress={openCard} />
          )}
        />
      }
    />
  )
}

const nameOf = ({ n }: AccountRecord) => n

/** Asks whether the company's version allows one more. `count` is missing until the list has come. */
function AddButton({ count }: { count: number | undefined }) {
  const texts = useTexts()
  const add = useAddition()

  async function press() {
    if (count === undefined) return
    report('click_add_employee', ampEvents.SETTINGS_ACCOUNT_NEW)
    await add(count)
  }
  return <NavButton right title={texts.ADD} testID="add_account" onPress={press} />
}
