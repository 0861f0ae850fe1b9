import { analyticsEvent } from '@/core/analytics/events'
import { isHarvik } from '@/core/config/partner'
import type { DateRange } from '@/core/filters/historyFilters'
import type { StatisticType } from '@/core/filters/statisticFilters'
import {
  statisticAvialiablePromise,
  statisticExsistDataPromise,
  statisticHarvikTariffPromise,
} from '@/core/filters/statisticRequests'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { setStatisticAvialiable, setStatisticAvialiableData } from '@/core/store/boundActions'
import { store } from '@/core/store/store'
import { noteFailedLoad } from '@/core/utils/screens'
import { questionOf, type Filters, type Replies } from './questions'

/** What a view has been told, and for which filter, day and pull. */
interface Told<Reply> {
  filter: string
  pulls: number
  range: DateRange
  answer: Answer<Reply>
}

export interface Statistics {
  /** Name of the company's version; only the harvik family has one. */
  plan: string
  told: { [View in StatisticType]?: Told<Replies[View]> }
}

/** What the views have to show now. */
export interface Wanted {
  allowed: readonly StatisticType[]
  filters: Filters
  /** The same filters as texts, each with the day that it was read on. */
  names: Record<StatisticType, string>
  /** How often the user has pulled each view to load it anew. */
  pulls: Record<StatisticType, number>
}

/** Finds out whether there is anything to count, then asks for what the allowed views don't know yet. */
export async function loadStatistics(ask: Ask, wanted: Wanted, latest?: Statistics): Promise<Answer<Statistics>> {
  const isOffered = await statisticAvialiablePromise(ask)
  if (!isOffered.ok) return noteFailure(isOffered)
  const hasCalls = await statisticExsistDataPromise(ask)
  if (!hasCalls.ok) return noteFailure(hasCalls)
  setStatisticAvialiable(isOffered.data)
  setStatisticAvialiableData(hasCalls.data)
  const plan = isHarvik() ? await statisticHarvikTariffPromise(ask) : ''
  if (!isOffered.data) analyticsEvent('stat_off')
  if (!hasCalls.data) return { ok: true, data: { plan, told: {} } }

  const told = {
    CALLS: await askFor('CALLS', ask, wanted, latest),
    EMPLOYEE: await askFor('EMPLOYEE', ask, wanted, latest),
    PHONES: await askFor('PHONES', ask, wanted, latest),
  }
  // A refusal concerns one view; without a connection there is no use in the others either.
  const lost = Object.values(told).find(one => one && !one.answer.ok && one.answer.reason !== 'refused')
  return lost && !lost.answer.ok ? lost.answer : { ok: true, data: { plan, told } }
}

async function askFor<View extends StatisticType>(view: View, ask: Ask, wanted: Wanted, latest?: Statistics) {
  if (!wanted.allowed.includes(view)) return undefined
  const asked = { filter: wanted.names[view], pulls: wanted.pulls[view] }
  const known = latest?.told[view]
  if (known?.answer.ok && known.filter === asked.filter && known.pulls === asked.pulls) return known

  const { range, command } = questionOf[view](wanted.filters, store.getState().login.tzo)
  return { ...asked, range, answer: await ask(command) }
}

function noteFailure(failure: Failure) {
  if (failure.reason === 'refused') noteFailedLoad('loadData')
  return failure
}
