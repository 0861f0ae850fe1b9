import { useEffect } from 'react'
import { View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { getGroups, listGroups, type GroupSummary } from '@/core/requests/departments'
import { SceneRouter } from '@/core/router'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { SearchList } from '@/ui/lists/SearchList'
import { NavButton } from '@/ui/pages/NavButton'
import { Page } from '@/ui/pages/Page'
import { LoadingGroups } from '@/ui/pages/Skeletons'
import { useScreenSize } from '@/ui/useScreenSize'
import { useGroupCheck } from './groupChanges'
import { GroupRow } from './GroupRow'
import { NoGroups } from './NoGroups'
import { RestrictedGroups } from './RestrictedGroups'
import { useGroupAddition } from './useGroupAddition'

export interface GroupsProps {
  canAddGroup?: boolean
  canDeleteGroup?: boolean
}

/** The company's departments; a head sees his own. */
export function Groups({ canAddGroup = false, canDeleteGroup }: GroupsProps) {
  const texts = useTexts()
  const answer = useAnswer(getGroups())
  const groups = answer.data?.groups
  const isRestricted = !!groups && 'lightRestrictGroup' in groups
  const departments = listGroups(answer.data)
  const isEmpty = !!groups && !isRestricted && departments.length === 0
  const check = useGroupCheck()
  const fitsScreen = useFitsScreen(departments.length)

  useOpened('Groups', ampEvents.SETTINGS_GROUPS)
  useEffect(() => {
    if (isRestricted) analyticsEvent('group_cant')
  }, [isRestricted, groups])

  async function openCard({ id, n, co }: GroupSummary) {
    if (await check(id)) {
      SceneRouter.open('groupItem', { id, title: replaceSpacesWithOne(n), coType: co, canDeleteGroup })
    }
  }
  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'Groups')
    void answer.reload()
  }

  const list = (
    <SearchList
      testID="groups"
      data={departments}
      keyOf={({ id }) => id}
      textOf={({ n }) => n}
      withoutSearch={fitsScreen}
      placeholder={texts.SEARCH_TITLE_PLACEHOLDER}
      onSearch={() => amplitudeEvent(ampEvents.SEARCH, { screen: 'Groups' })}
      refreshing={answer.isRefreshing}
      onRefresh={refresh}
      footer={<View style={{ height: 5 }} />}
      renderRow={(group, search) => <GroupRow group={group} search={search} onPress={() => openCard(group)} />}
    />
  )
  return (
    <Page
      hasTabBar
      title={texts.SETTINGS_GROUPS}
      header={{ gray: isEmpty }}
      back={{ action: 'settings' }}
      right={canAddGroup && !isRestricted && !isEmpty && <AddButton />}
      loaded={{ ...answer, data: groups }}
      placeholder={<LoadingGroups />}
      list={(isRestricted && <RestrictedGroups plan={groups.tariff} />) || (isEmpty && <NoGroups />) || list}
    />
  )
}

const ROW_HEIGHT = 124

/** Of so few departments nobody has to search for one. */
function useFitsScreen(count: number) {
  const { height } = useScreenSize()
  const { constants } = useTheme()
  return (count * ROW_HEIGHT) / (height - 2 * constants.navigatorHeight) <= 1.1
}

function AddButton() {
  const texts = useTexts()
  const add = useGroupAddition()
  return <NavButton right title={texts.ADD} testID="add_group" onPress={add} />
}
