import { useEffect, useEffectEvent } from 'react'
import { learnAnswer } from '@/core/exchange/answers'
import { ask } from '@/core/exchange/ask'
import type { Session } from '@/core/exchange/types'
import { HISTORY_TYPE_MISSED } from '@/core/filters/historyFilters'
import { offerRetry } from '@/core/loading/offerRetry'
import { historyListRequest, type CallRecord } from '@/core/requests/history'
import { getInfoMoreSettings } from '@/core/requests/settings'
import { clearPush } from '@/core/store/boundActions'
import type { HistoryPageType } from '@/core/store/slices/history'
import type { PushData } from '@/core/store/slices/sessionSettings'
import { store, useAppSelector } from '@/core/store/store'
import { millisecondsBetweenDates, toDomainTime } from '@/core/utils/dates'
import { maskPhone } from '@/core/utils/phones'
import { readCalls } from './callRows'
import { openCallCards } from './openCallCards'
import { useCardMaker } from './useCallCards'
import { useNames } from './useNames'

/** Opens the card of the missed call whose notice the user has opened. */
export function usePushedCall(page: HistoryPageType) {
  const session = useAppSelector(state => state.login.ws)
  const push = useAppSelector(state => state.sessionSettings.pushData)
  const toCard = useCardMaker(page, useNames(page))

  const open = useEffectEvent((call: CallRecord, isCallRecordsEnabled: boolean) =>
    openCallCards([{ ...toCard(call), isCallRecordsEnabled }], {}),
  )

  useEffect(() => {
    if (!session || !push?.time || !push.tn) return
    let isWanted = true
    void Promise.all([findMissedCall(session, push), learnAnswer(session, getInfoMoreSettings())]).then(
      ([call, services]) => {
        if (!isWanted) return
        clearPush()
        if (call) open(call, !!services?.srv?.includes('record'))
      },
    )
    return () => {
      isWanted = false
    }
  }, [session, push])
}

/** Looks through the missed calls of its day; the notice names it by its start and its caller only. */
async function findMissedCall(session: Session, push: PushData): Promise<CallRecord | undefined> {
  const { time, tn } = push
  const { tzo = 0 } = store.getState().login
  const day = toDomainTime(time, tzo)
  const start = day.startOf('day').add(tzo, 'minute')
  const end = day.endOf('day').add(tzo, 'minute')
  const answer = await ask(session, historyListRequest({ start, end, CallType: HISTORY_TYPE_MISSED }))
  if (!answer.ok)
    return (await offerRetry(answer, { request: 'gethistory' })) ? findMissedCall(session, push) : undefined
  return readCalls(answer.data).find(call => maskPhone(call.tn) === maskPhone(tn) && isSameSecond(call.s, time))
}

const isSameSecond = (one: string, other: string) =>
  Math.abs(millisecondsBetweenDates(toDomainTime(one), toDomainTime(other))) < 1000
