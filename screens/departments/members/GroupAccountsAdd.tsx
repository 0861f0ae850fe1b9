import { useEffect, useMemo, useState } from 'react'
import { userRoleName } from '@/core/access/roles'
import { logContentView } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { getAccounts, type AccountRecord } from '@/core/requests/employees'
import { useHandBack } from '@/core/router/scene'
import { useDomain } from '@/core/session/useDomain'
import { useSnapshot } from '@/core/session/useLoad'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { getAvatar } from '@/core/utils/screens'
import { useTexts } from '@/texts/useTexts'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { NoContentScreen } from '@/ui/NoContentScreen'
import { Page } from '@/ui/Page'
import { SearchList } from '@/ui/SearchList'
import { SectionListLoading } from '@/ui/Skeletons'
import { SwitchPane } from '@/ui/SwitchPane'
import { UniversalRow } from '@/ui/UniversalRow'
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
  const titles = useMemo(
    () => (login: string) => (silent.has(login) ? texts.GROUP_NO_ANSWER : texts.GROUP_ANSWER),
    [silent, texts],
  )
  const titleOf = useMemo(() => (isShort ? ({ l }: AccountRecord) => titles(l) : undefined), [isShort, titles])

  useEffect(() => logContentView('GroupAccountsAdd'), [])
  useHandBack(() => users && onMembersChange(pickMembers(members, users, chosen)))

  function toggle(login: string) {
    const next = new Set(chosen)
    if (!next.delete(login)) next.add(login)
    setChosen(next)
  }
  function shorten(isOn: boolean) {
    analyticsEvent('only_selected', 'action', isOn ? 'on' : 'off')
    setShort(isOn)
  }

  return (
    <Page
      title={texts.SETTINGS_ACCOUNTS}
      back={{ cancelLog: () => analyticsEvent('back', 'screen', 'GroupAccountsAdd') }}
      loaded={{ ...loaded, data: users }}
      request="users"
      placeholder={<SectionListLoading withoutSectionHeader placeholder={texts.SEARCH_NAME_PLACEHOLDER} />}
      list={
        <SearchList
          testID="employees"
          data={rows}
          keyOf={loginOf}
          textOf={nameOf}
          titleOf={titleOf}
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
          renderRow={({ l, n, j, r, userRole }, search) => (
            <ChoiceRow
              isTick
              testID={`account_${l}`}
              leftImageUrl={getAvatar(l, domain)}
              title={replaceSpacesWithOne(n)}
              searchValue={search}
              leftSmallText={j}
              extra={{ grayRectangleText: userRoleName(userRole ?? r) }}
              isChosen={chosen.has(l)}
              onPress={() => toggle(l)}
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
