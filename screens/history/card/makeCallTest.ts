import type { CallRecord, HistoryRequestParams } from '@/core/requests/history'
import { statisticDayAddUTCFormat, statisticDayUTCFormat } from '@/core/utils/dates'
import { startSevenNumber } from '@/core/utils/phones'

/** The types of calls that a chosen type stands for; all of them for any other. */
const typesOf: Partial<Record<string, readonly CallRecord['t'][]>> = {
  in: ['in', 'missed'],
  missed: ['missed'],
  out: ['out', 'noanswer'],
}

/** Tells of a call that is kept here whether the exchange would answer with it. */
export function makeCallTest({ start, end, CallType, via, emotionality, search }: HistoryRequestParams) {
  const from = statisticDayUTCFormat(start)
  const to = statisticDayUTCFormat(end)
  const types = typesOf[CallType]
  const phone = search && 'phone' in search ? search.phone : undefined
  const query = search && 'query' in search ? search.query.toLowerCase() : ''
  const number = startSevenNumber(query)

  return ({ s, t, tn = '', n = '', ...call }: CallRecord) => {
    const startedAt = statisticDayAddUTCFormat(s, 0)
    return (
      startedAt >= from &&
      startedAt <= to &&
      (!types || types.includes(t)) &&
      (!via || via.includes(call.via ?? '')) &&
      (!emotionality || !!call.emotion) &&
      (phone === undefined || tn === phone) &&
      (tn.includes(query) || tn.startsWith(number) || n.toLowerCase().includes(query))
    )
  }
}
