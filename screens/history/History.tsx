import { useCallback, useEffect, useState } from 'react'
import { Keyboard, StyleSheet, View } from 'react-native'
import { userAccessHistoryExternal, userAccessHistoryInternal, userAccessHistoryMy } from '@/core/access/access'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { TEMPLATES, type Template } from '@/core/config/constants'
import type { AccessRights } from '@/core/requests/loginResult'
import { HISTORY_TYPE_EXTERNAL, HISTORY_TYPE_INTERNAL, HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import { setHistoryType } from '@/core/store/boundActions'
import type { HistoryPageType } from '@/core/store/slices/history'
import { store, useAppSelector } from '@/core/store/store'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { TabHeading } from '@/ui/pages/TabHeading'
import { useHeaderPadding } from '@/ui/useScreenSize'
import { offerContactNames } from './filter/contactOffer'
import { HistoryPage } from './HistoryPage'
import { NoHistory } from './PageState'
import { usePushedCall } from './usePushedCall'
import { useReviewPrompt } from './useReviewPrompt'

interface PageEntry {
  page: HistoryPageType
  title: TextKey
  isAllowed: (rights: AccessRights | null | undefined) => boolean
}

const pages: readonly PageEntry[] = [
  { page: HISTORY_TYPE_EXTERNAL, title: 'HISTORY_TYPE_EXTERNAL', isAllowed: userAccessHistoryExternal },
  { page: HISTORY_TYPE_INTERNAL, title: 'HISTORY_TYPE_INTERNAL', isAllowed: userAccessHistoryInternal },
  { page: HISTORY_TYPE_MY_CALLS, title: 'HISTORY_TYPE_MY_CALLS', isAllowed: userAccessHistoryMy },
]

interface HistoryProps {
  /** When the user came to the tab. */
  sceneAction?: number
  goInternal?: boolean
  showAppReview?: number
}

/** The first tab of most users: the calls of the company, those between colleagues, and the user's own. */
export function History({ sceneAction, goInternal, showAppReview }: HistoryProps) {
  const [allowed] = useState(() => pages.filter(({ isAllowed }) => isAllowed(store.getState().login.accessRights)))
  const chosen = useAppSelector(state => state.history.historyType)
  const shown = allowed.find(({ page }) => page === chosen)?.page ?? allowed[0]?.page ?? HISTORY_TYPE_MY_CALLS
  // A page loads when the user first looks at it, and keeps its place from then on.
  const [visited, setVisited] = useState([shown])
  if (!visited.includes(shown)) setVisited([...visited, shown])
  const [templates, setTemplates] = useState<Partial<Record<HistoryPageType, Template>>>({})
  const noteTemplate = useCallback((page: HistoryPageType, template: Template) => {
    setTemplates(known => ({ ...known, [page]: template }))
  }, [])
  // Only together can the pages tell that there has never been a call: an empty one makes the others look at once.
  const isShownEmpty = templates[shown] === TEMPLATES.NO_DATA
  if (isShownEmpty && visited.length < allowed.length) setVisited(allowed.map(({ page }) => page))
  const others = allowed.map(({ page }) => templates[page] ?? TEMPLATES.LOADING)

  useReviewPrompt(showAppReview)
  usePushedCall(allowed[0]?.page === HISTORY_TYPE_EXTERNAL ? HISTORY_TYPE_EXTERNAL : HISTORY_TYPE_MY_CALLS)
  useReports(shown, sceneAction)

  useEffect(() => {
    const hasClients = allowed.some(({ page }) => page !== HISTORY_TYPE_INTERNAL)
    if (allowed.length > 0) void offerContactNames(hasClients)
  }, [allowed])

  useEffect(() => {
    if (goInternal) setHistoryType(HISTORY_TYPE_INTERNAL)
  }, [goInternal])

  return (
    <View style={[styles.tab, { paddingTop: useHeaderPadding() }]}>
      {allowed.length === 0 && <NoHistory />}
      {(allowed.length > 0 ? visited : []).map(page => (
        <View key={page} aria-hidden={page !== shown} style={page === shown ? styles.page : hidden}>
          <HistoryPage
            page={page}
            heading={<Heading shown={page} allowed={allowed} />}
            entered={sceneAction}
            onTemplate={noteTemplate}
            isTabEmpty={others.every(template => template === TEMPLATES.NO_DATA)}
            isUndecided={isShownEmpty && others.includes(TEMPLATES.LOADING)}
          />
        </View>
      ))}
    </View>
  )
}

function Heading({ shown, allowed }: { shown: HistoryPageType; allowed: readonly PageEntry[] }) {
  const texts = useTexts()

  function choose(page: HistoryPageType) {
    Keyboard.dismiss()
    setHistoryType(page)
  }

  return (
    <TabHeading
      title={texts.HISTORY}
      views={allowed.map(({ page, title }) => ({ key: page, title: texts[title], testID: `history_${page}` }))}
      shown={shown}
      onChoose={choose}
    />
  )
}

function useReports(shown: HistoryPageType, sceneAction: number | undefined) {
  useOpened('History', ampEvents.HISTORY_OPEN, sceneAction)

  useEffect(() => {
    if (shown !== HISTORY_TYPE_INTERNAL) return
    analyticsEvent('screen_InternalHisory')
    amplitudeEvent(ampEvents.HISTORY_INTERNAL)
  }, [shown, sceneAction])
}

/** Keeps its size, and so its place. `visibility` takes it from the keyboard in a browser. */
const hidden: object = { ...StyleSheet.absoluteFill, opacity: 0, pointerEvents: 'none', visibility: 'hidden' }

const styles = StyleSheet.create({
  tab: { flex: 1 },
  page: { flex: 1 },
})
