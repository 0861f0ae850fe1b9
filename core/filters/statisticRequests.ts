import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { getHarvikTariffData } from '@/core/requests/finance'
import { isHistoryExist } from '@/core/requests/history'
import { getInfoMoreSettings } from '@/core/requests/settings'
import {
  loadStatisticCalls,
  loadStatisticEmployee,
  loadStatisticPhones,
  type StatisticCallsData,
  type StatisticEmployeeData,
  type StatisticPhonesData,
} from '@/core/requests/statistics'
import { ask } from '@/core/session/ask'
import type { Answer, Session } from '@/core/session/types'
import type { DateRange, ViaSelection } from './historyFilters'

export const includeStatistics = (services: readonly string[]): boolean =>
  services.includes('analytics') || services.includes('statistics')

/** Whether the company has call statistics. */
export async function statisticAvialiablePromise(ws: Session): Promise<Answer<boolean>> {
  const answer = await ask(ws, getInfoMoreSettings())
  if (!answer.ok && answer.reason !== 'refused') return answer
  if (answer.ok && answer.data?.srv) return { ok: true, data: includeStatistics(answer.data.srv) }

  crashLog('statistics', "Can't resolve moresettings")
  crashlyticsLogMessage("@@@ statistics Can't resolve moresettings")
  return { ok: false, reason: 'refused' }
}

/** Whether the company has any calls to count. */
export async function statisticExsistDataPromise(ws: Session): Promise<Answer<boolean>> {
  const answer = await ask(ws, isHistoryExist())
  return answer.ok ? { ok: true, data: !!answer.data?.exists } : answer
}

/** The tariff's name at the exchanges of the harvik family; "" where it can't be learned. */
export async function statisticHarvikTariffPromise(ws: Session): Promise<string> {
  const answer = await ask(ws, getHarvikTariffData())
  return (answer.ok && answer.data?.extensions?.tariffName) || ''
}

// The dates are the domain's wall clock: callers move them by its offset first.

export const statisticCallsDataPromise = ({
  ws,
  ...params
}: DateRange & { ws: Session; period: 'd' | 'w' | 'm'; via?: string[] }): Promise<Answer<StatisticCallsData>> =>
  ask(ws, loadStatisticCalls(params))

export const statisticEmployeeDataPromise = ({
  ws,
  ...range
}: DateRange & { ws: Session }): Promise<Answer<StatisticEmployeeData>> => ask(ws, loadStatisticEmployee(range))

export const statisticPhonesDataPromise = ({
  ws,
  via,
  ...range
}: DateRange & { ws: Session; via?: ViaSelection }): Promise<Answer<StatisticPhonesData>> =>
  ask(ws, loadStatisticPhones({ ...range, via: via?.numbers }))
