import { analyticsEvent } from '@/core/analytics/events'
import { isHarvik } from '@/core/config/partner'
import type { Answer, Ask, Failure } from '@/core/exchange/types'
import type { DateRange } from '@/core/filters/historyFilters'
import type { StatisticType } from '@/core/filters/statisticFilters'
import { noteFailedLoad } from '@/core/loading/noteFailedLoad'
import { setStatisticAvialiable, setStatisticAvialiableData } from '@/core/store/boundActions'
import { store } from '@/core/store/store'
import { questionOf, type Filters, type Replies } from './questions'
import {
  statisticAvialiablePromise,
  statisticExsistDataPromise,
  statisticHarvikTariffPromise,
} from './statisticRequests'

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

/** Finds out whether there is anything to count, then asks for what the allowed views don't know yet, and shows each answer. */
export async function loadStatistics(
  ask: Ask,
  wanted: Wanted,
  latest: Statistics | undefined,
  show: (known: Statistics) => void,
): Promise<Answer<Statistics>> {
  const isOffered = await statisticAvialiablePromise(ask)
  if (!isOffered.ok) return noteFailure(isOffered)
  const hasCalls = await statisticExsistDataPromise(ask)
  if (!hasCalls.ok) return noteFailure(hasCalls)
  setStatisticAvialiable(isOffered.data)
  setStatisticAvialiableData(hasCalls.data)
  const plan = isHarvik() ? await statisticHarvikTariffPromise(ask) : ''
  if (!isOffered.data) analyticsEvent('stat_off')
  if (!hasCalls.data) return { ok: true, data: { plan, told: {} } }

  let known: Statistics = { plan, told: latest?.told ?? {} }
  for (const view of wanted.allowed) {
    show(known)
    const told = await askFor(view, ask, wanted, known)
    // A refusal concerns one view; without a connection there is no use in the others either.
    if (!told.answer.ok && told.answer.reason !== 'refused') return told.answer
    known = { plan, told: { ...known.told, [view]: told } }
  }
  return { ok: true, data: known }
}

async function askFor<View extends StatisticType>(view: View, ask: Ask, wanted: Wanted, { told }: Statistics) {
  const known = told[view]
  if (known?.answer.ok && isNewest(view, known, wanted)) return known

  const { range, command } = questionOf[view](wanted.filters, store.getState().login.tzo)
  return { filter: wanted.names[view], pulls: wanted.pulls[view], range, answer: await ask(command) }
}

/** This is what the view has to show now: its figures, or why there are none. */
export const isNewest = (view: StatisticType, told: Told<unknown>, { names, pulls }: Pick<Wanted, 'names' | 'pulls'>) =>
  told.filter === names[view] && told.pulls === pulls[view]

function noteFailure(failure: Failure) {
  if (failure.reason === 'refused') noteFailedLoad('loadData')
  return failure
}
