import { useCallback, useMemo, useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useSnapshot } from '@/core/loading/useLoad'
import { getAccounts, type AccountRecord } from '@/core/requests/employees'
import { useHandBack } from '@/core/router/scene'
import { useDomain } from '@/core/store/useDomain'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { EmployeeChoice } from '../../shared/pickers/EmployeeChoice'
import { pickMembers } from './pickMembers'
import type { Members } from './splitMembers'

export interface GroupAccountsAddProps {
  members: Members
  /** Gets the members as they stand when the user leaves. */
  onMembersChange: (members: Members) => void
}

/** Who of the company belongs to a department. */
export function GroupAccountsAdd({ members, onMembersChange }: GroupAccountsAddProps) {
  const texts = useTexts()
  const domain = useDomain()
  const loaded = useSnapshot(getAccounts())
  const users = loaded.data?.users
  const [chosen, setChosen] = useState<ReadonlySet<string>>(() => new Set(loginsOf(members)))
  const [isShort, setShort] = useState(false)
  const silent = useMemo(() => new Set(members.others.map(({ id }) => id)), [members])
  const wanted = isShort && chosen // with all of them in sight, a tick changes no other row
  const rows = useMemo(() => listRows(users ?? [], wanted, silent), [users, wanted, silent])
  const titleOf = useCallback(
    ({ l }: AccountRecord) => (silent.has(l) ? texts.GROUP_NO_ANSWER : texts.GROUP_ANSWER),
    [silent, texts],
  )

  useOpened('GroupAccountsAdd')
  useHandBack(() => users && onMembersChange(pickMembers(members, users, chosen)))

  const toggle = useCallback(
    ({ l }: AccountRecord) =>
      setChosen(now => {
        const next = new Set(now)
        if (!next.delete(l)) next.add(l)
        return next
      }),
    [],
  )
  function shorten(isOn: boolean) {
    analyticsEvent('only_selected', 'action', isOn ? 'on' : 'off')
    setShort(isOn)
  }

  return (
    <Page
      title={texts.SETTINGS_ACCOUNTS}
      back={{ reportedAs: 'GroupAccountsAdd' }}
      loaded={{ ...loaded, data: users }}
      placeholder={<SectionListLoading withoutSectionHeader placeholder={texts.SEARCH_NAME_PLACEHOLDER} />}
      list={
        <SearchList
          testID="employees"
          data={rows}
          keyOf={loginOf}
          textOf={nameOf}
          titleOf={isShort ? titleOf : undefined}
          extraData={chosen}
          placeholder={texts.SEARCH_NAME_PLACEHOLDER}
          empty={
            users?.length === 0 ? (
              <NoContentScreen isInList pageTitle={texts.GROUP_ALL_NO_TITLE} mainText="" />
            ) : undefined
          }
          hint={search => (
            <>
              <SwitchPane testID="only_selected" title={texts.SHOW_ONLY_ADD} value={isShort} onValueChange={shorten} />
              <HorisontalLine large />
              {search === '' && <Total isShort={isShort} count={rows.length} />}
            </>
          )}
          renderRow={(employee, search, isLast) => (
            <EmployeeChoice
              isTick
              disableBottomLine={isLast}
              employee={employee}
              domain={domain}
              search={search}
              isChosen={chosen.has(employee.l)}
              onPress={toggle}
            />
          )}
        />
      }
    />
  )
}

const loginOf = ({ l }: AccountRecord) => l
const nameOf = ({ n }: AccountRecord) => n
const loginsOf = ({ answering, others }: Members) => [...answering, ...others].map(({ id }) => id)

/** Of those who are chosen, the ones who take calls stand first. */
function listRows(users: AccountRecord[], wanted: ReadonlySet<string> | false, silent: ReadonlySet<string>) {
  if (!wanted) return users
  const shown = users.filter(({ l }) => wanted.has(l))
  return [...shown.filter(({ l }) => !silent.has(l)), ...shown.filter(({ l }) => silent.has(l))]
}

function Total({ isShort, count }: { isShort: boolean; count: number }) {
  const texts = useTexts()
  return (
    <UniversalRow
      testID="total"
      leftText={isShort ? texts.ALL_SELECTED_EMPLOYEE : texts.ALL_EMPLOYEE}
      leftSmallText={texts.GROUP_ALL_COUNT.replace('{1}', String(count))}
    />
  )
}
