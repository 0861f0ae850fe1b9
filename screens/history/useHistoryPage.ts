import { startTransition, useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { TEMPLATES } from '@/core/config/constants'
import { forgetAnswers } from '@/core/exchange/answers'
import { followAnswer } from '@/core/exchange/ask'
import type { Answer, Failure, Session } from '@/core/exchange/types'
import { offerRetry } from '@/core/loading/offerRetry'
import { useReconnect } from '@/core/loading/useReconnect'
import { useToday } from '@/core/loading/useToday'
import { useScene } from '@/core/router/scene'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import { loadCalls, loadMoreCalls, type CallList, type Continuation } from './loadCalls'
import { usePageFilter, type PageFilter } from './pageFilter'
import type { ListRow } from './types'

/** What a list was loaded for. */
interface Asked {
  filter?: PageFilter
  attempt?: string
}

interface LoadedList extends CallList, Asked {
  failure?: Failure['reason']
}

const loading: LoadedList = { template: TEMPLATES.LOADING, rows: [], isComplete: true }

/** The calls of one page. They load when the page is first drawn, and anew whenever its filter changes. */
export function useHistoryPage(page: HistoryPageType) {
  const session = useAppSelector(state => state.login.ws)
  const scene = useScene()
  const filter = usePageFilter(page)
  const [attempts, tryAgain] = useReducer((count: number) => count + 1, 0)
  // "For today" never stands over the calls of yesterday.
  const attempt = `${useToday()} ${attempts}`
  const [loaded, setLoaded] = useState(loading)
  const more = useMore(session, loaded, setLoaded)

  const isNewest = loaded.filter === filter && loaded.attempt === attempt
  // While the same question is asked again, the calls that it brought stay.
  const isKept = loaded.filter === filter && loaded.rows.length > 0

  const isLatest = useEffectEvent((asked: Asked) => asked.filter === filter && asked.attempt === attempt)

  /** Only while the user looks at the list and has asked for nothing else: otherwise nobody waits for it. */
  const tellFailure = useEffectEvent(async (failure: Failure, asked: Asked) => {
    const isStanding = () => isLatest(asked)
    if (await offerRetry(failure, { request: 'gethistory', scene: scene.id, isStanding })) tryAgain()
  })

  const show = useEffectEvent((answer: Answer<CallList>) => {
    const asked = { filter, attempt }
    if (answer.ok) setLoaded({ ...answer.data, ...asked })
    else if (isKept) {
      setLoaded({ ...loaded, ...asked })
      void tellFailure(answer, asked)
    } else {
      const template = answer.reason === 'offline' ? TEMPLATES.NO_NETWORK : TEMPLATES.NO_SERVER
      setLoaded({ ...loading, ...asked, template, failure: answer.reason })
    }
  })

  useReconnect(() => loaded.failure && tryAgain())

  useEffect(() => {
    if (!session) return
    let isWanted = true
    const stop = followAnswer(
      session,
      () => loadCalls(session, page, filter),
      answer => isWanted && show(answer),
    )
    return () => {
      isWanted = false
      stop()
    }
  }, [session, page, filter, attempt])

  /** The user wants to see what is new: names, numbers and services may be too. */
  function refresh() {
    forgetAnswers(session, 'users', 'getcompanytelnums', 'moresettings')
    tryAgain()
  }

  return {
    filter,
    list: isNewest || isKept ? loaded : loading,
    isRefreshing: isKept && !isNewest,
    reload: tryAgain,
    refresh,
    ...more,
  }
}

/** Loads the next calls of a list, once for everybody who wants them. Its answer is dropped when the list has changed. */
function useMore(
  session: Session | null,
  list: LoadedList,
  setList: (change: (now: LoadedList) => LoadedList) => void,
) {
  const { rows } = list // a refresh that fails leaves them as they are
  const started = useRef<{ rows: readonly ListRow[]; longer: Promise<readonly ListRow[]> }>(undefined)
  const [progress, setProgress] = useState<{ rows: readonly ListRow[]; hasFailed: boolean }>()
  const isStarted = !list.isComplete && progress?.rows === rows
  const hasFailed = isStarted && progress.hasFailed

  function continueList(): Promise<readonly ListRow[]> {
    if (!session || list.isComplete) return Promise.resolve(rows)
    startTransition(() => setProgress({ rows, hasFailed: false })) // the calls that have just come are drawn first
    return new Promise(resolve => {
      const settle = (answer: Answer<Continuation>) => {
        if (answer.ok) setList(now => (now.rows === rows ? { ...now, ...answer.data } : now))
        else {
          started.current = undefined
          setProgress({ rows, hasFailed: true })
        }
        resolve(answer.ok ? answer.data.rows : rows)
      }
      followAnswer(session, () => loadMoreCalls(session, list), settle)
    })
  }

  /** Answers with the whole list, longer if there are more calls to be had. */
  function loadMore() {
    if (started.current?.rows !== rows) started.current = { rows, longer: continueList() }
    return started.current.longer
  }

  useReconnect(() => hasFailed && void loadMore())
  return { loadMore, hasFailed, isLoadingMore: isStarted && !hasFailed }
}
