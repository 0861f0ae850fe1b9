import { useCallback, useMemo } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import type { Answer, Ask } from '@/core/exchange/types'
import { useSnapshot } from '@/core/loading/useLoad'
import { getGroups, listGroups } from '@/core/requests/departments'
import { getAccounts, type AccountRecord } from '@/core/requests/employees'
import { useScene } from '@/core/router/scene'
import { useDomain } from '@/core/store/useDomain'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { chosenFirst } from '../../shared/pickers/chosenFirst'
import { EmployeeChoice } from '../../shared/pickers/EmployeeChoice'
import { usePick } from '../../shared/pickers/usePick'
import type { NoAnswerTarget } from './useTimeoutDraft'

export interface GroupSelectTimeoutProps {
  /** The department whose calls are led on: it can't take them itself. */
  groupId?: string
  /** Destination that is chosen now. */
  selected?: string
  onAnsweredChanged: (target: NoAnswerTarget) => void
}

interface Entry extends NoAnswerTarget {
  employee?: AccountRecord
}

/** Picks the employee or the department that takes a department's unanswered calls. */
export function GroupSelectTimeout({ groupId, selected, onAnsweredChanged }: GroupSelectTimeoutProps) {
  const texts = useTexts()
  const domain = useDomain()
  const scene = useScene()
  const loaded = useSnapshot(loadEntries)
  const { rows, isChosen } = useMemo(() => {
    const others = loaded.data?.filter(({ destination }) => destination !== `@${groupId}`)
    return chosenFirst(others ?? [], destinationOf, selected)
  }, [loaded.data, groupId, selected])
  const pick = usePick((destination, name) => onAnsweredChanged({ destination, name }))
  const titleOf = useCallback(
    (entry: Entry) => (isChosen(entry) ? undefined : entry.employee ? texts.SETTINGS_ACCOUNTS : texts.SETTINGS_GROUPS),
    [isChosen, texts],
  )

  useOpened('GroupSelectTimeout')

  /** The arrow confirms what is chosen; the device's own way back changes nothing. */
  function confirm() {
    analyticsEvent('back', 'screen', 'GroupSelectTimeout')
    const chosen = rows.find(isChosen)
    if (chosen) pick(chosen.destination, chosen.name)
    else scene.close()
  }

  return (
    <Page
      title={texts.GROUPS_NO_ANS_TO_WHOM}
      back={{ onPress: confirm }}
      loaded={loaded}
      placeholder={<SectionListLoading placeholder={texts.SEARCH_NAME_OR_TITLE_PLACEHOLDER} />}
      list={
        <SearchList
          testID="targets"
          data={rows}
          keyOf={destinationOf}
          textOf={nameOf}
          titleOf={titleOf}
          isPinned={isChosen}
          placeholder={texts.SEARCH_NAME_OR_TITLE_PLACEHOLDER}
          renderRow={(entry, search, isLast) => {
            const { destination, name, employee } = entry
            const common = {
              isChosen: isChosen(entry),
              disableBottomLine: isLast,
              onPress: isChosen(entry) ? undefined : () => pick(destination, name),
            }
            return employee ? (
              <EmployeeChoice {...common} employee={employee} domain={domain} search={search} />
            ) : (
              <ChoiceRow
                {...common}
                testID={`target_${destination}`}
                title={replaceSpacesWithOne(name)}
                searchValue={search}
              />
            )
          }}
        />
      }
    />
  )
}

const destinationOf = ({ destination }: Entry) => destination
const nameOf = ({ name }: Entry) => name

async function loadEntries(ask: Ask): Promise<Answer<Entry[]>> {
  const [groups, accounts] = await Promise.all([ask(getGroups()), ask(getAccounts())])
  if (!groups.ok) return groups
  if (!accounts.ok) return accounts
  return {
    ok: true,
    data: [
      ...listGroups(groups.data).map(({ id, n }) => ({ destination: `@${id}`, name: n })),
      ...accounts.data.users.map(employee => ({ destination: employee.l, name: employee.n, employee })),
    ],
  }
}
