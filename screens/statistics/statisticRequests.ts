import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import type { Answer, Ask } from '@/core/exchange/types'
import { getHarvikTariffData } from '@/core/requests/finance'
import { isHistoryExist } from '@/core/requests/history'
import { getInfoMoreSettings, includeStatistics } from '@/core/requests/settings'

/** Whether the company has call statistics. */
export async function statisticAvialiablePromise(ask: Ask): Promise<Answer<boolean>> {
  const answer = await ask(getInfoMoreSettings())
  if (!answer.ok && answer.reason !== 'refused') return answer
  const services = answer.ok ? answer.data.srv : undefined
  if (services) return { ok: true, data: includeStatistics(services) }

  crashLog('statistics', "Can't resolve moresettings")
  crashlyticsLogMessage("@@@ statistics Can't resolve moresettings")
  return { ok: false, reason: 'refused' }
}

/** Whether the company has any calls to count. */
export async function statisticExsistDataPromise(ask: Ask): Promise<Answer<boolean>> {
  const answer = await ask(isHistoryExist())
  return answer.ok ? { ok: true, data: !!answer.data.exists } : answer
}

/** The tariff's name at the exchanges of the harvik family; "" where it can't be learned. */
export async function statisticHarvikTariffPromise(ask: Ask): Promise<string> {
  const answer = await ask(getHarvikTariffData())
  return (answer.ok && answer.data.extensions.tariffName) || ''
}
