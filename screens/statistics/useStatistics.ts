import { useEffect, useEffectEvent, useState } from 'react'
import { shallowEqual } from 'react-redux'
import { analyticsEvent } from '@/core/analytics/events'
import type { Failure } from '@/core/exchange/types'
import type { DateRange } from '@/core/filters/historyFilters'
import type { StatisticType } from '@/core/filters/statisticFilters'
import { offerRetry } from '@/core/loading/offerRetry'
import { useLoad } from '@/core/loading/useLoad'
import { useReconnect } from '@/core/loading/useReconnect'
import { useToday } from '@/core/loading/useToday'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { isNewest, loadStatistics, type Statistics, type Wanted } from './loadStatistics'
import { nameFilters, questionOf, readFilters, type Replies } from './questions'

/** Who ticks numbers, one after the other, rests no longer between them. */
const NEXT_CHOICE_MS = 500

/** The figures of one view. */
export interface Figures<Reply> {
  /** Those of the chosen filter; missing while they come, and when they can't be had. */
  reply?: Reply
  /** The days that they are from. */
  range: DateRange
  isLoading: boolean
  failure?: Failure
  /** The user wants newer ones. */
  refresh: () => void
}

/** The figures of all allowed views. They come one after the other, later only those that have changed. */
export function useStatistics(allowed: readonly StatisticType[], shown: StatisticType) {
  const scene = useScene()
  const filters = useAppSelector(readFilters, shallowEqual)
  const today = useToday()
  const [pulls, setPulls] = useState({ CALLS: 0, EMPLOYEE: 0, PHONES: 0 })

  const names = nameFilters(filters, today)
  const wanted: Wanted = { allowed, filters, names, pulls }

  const { latest, failure, isLoading, reload } = useLoad<Statistics>(
    async (ask, known, show) => {
      const isElsewhere = !scene.isOnTop()
      if (isElsewhere) await new Promise(resolve => setTimeout(resolve, NEXT_CHOICE_MS))
      return loadStatistics(ask, wanted, known, show)
    },
    JSON.stringify([names, pulls]),
  )
  useReconnect(() => failure && reload())

  /** Figures that are there already stay, so only a message can tell whoever wants newer ones. */
  const isMissed = useEffectEvent((reason: Failure) => failure === reason && !isKnown(shown) && !!read(shown).reply)
  const tellFailure = useEffectEvent(async (reason: Failure) => {
    const place = { request: 'moresettings', scene: scene.id, isStanding: () => isMissed(reason) }
    if (await offerRetry(reason, place)) reload()
  })
  useEffect(() => {
    if (failure) void tellFailure(failure)
  }, [failure])

  function refresh(view: StatisticType) {
    analyticsEvent('pull_to_refresh', 'screen', 'Statistics')
    setPulls(now => ({ ...now, [view]: now[view] + 1 }))
  }

  const isKnown = (view: StatisticType) => {
    const told = latest?.told[view]
    return !!told && isNewest(view, told, wanted)
  }

  function read<View extends StatisticType>(view: View): Figures<Replies[View]> {
    const told = latest?.told[view]
    const isOfFilter = told?.filter === names[view]
    const answer = isOfFilter ? told.answer : undefined
    return {
      reply: (answer?.ok && answer.data) || undefined,
      range: isOfFilter ? told.range : questionOf[view](filters).range,
      isLoading: isLoading && !isKnown(view),
      failure: answer ? (answer.ok ? undefined : answer) : failure,
      refresh: () => refresh(view),
    }
  }

  return {
    read,
    refresh,
    reload,
    /** Of what the shown view waits for. */
    failure: isKnown(shown) ? undefined : failure,
    isLoading,
    plan: latest?.plan ?? '',
    isFirst: !latest,
  }
}
