import { useCallback, useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react'
import { answersOf, keyOf, type Known } from '@/core/exchange/answers'
import type { CommandName } from '@/core/exchange/commandNames'
import type { Answer, Command } from '@/core/exchange/types'
import { useAppSelector } from '@/core/store/store'
import { useReconnect } from './useReconnect'

export interface LoadedAnswer<Reply> extends Known<Reply> {
  /** Name of the command, for the reports. */
  request?: CommandName
  /** Nothing is known yet, and an answer is on its way. */
  isLoading: boolean
  /** The user has asked for newer data. */
  isRefreshing: boolean
  /** Asks again; what is known stays meanwhile. */
  reload: () => Promise<Answer<Reply> | undefined>
}

const nothing: Known<never> = {}

/**
 * The exchange's answer to a command that only asks. It is asked for when the screen opens, whenever the command
 * changes, when the connection is back, and after `forgetAnswers`. What is known already shows at once.
 * Without a command nothing is asked. `isLasting` is for names and the like: one answer is good for the whole session.
 */
export function useAnswer<Reply>(
  command: Command<Reply> | false | undefined,
  { isLasting = false } = {},
): LoadedAnswer<Reply> {
  const session = useAppSelector(state => state.login.ws)
  const answers = session && answersOf(session)
  const key = command ? keyOf(command) : '' // the same question may come as a new record each time
  const [isRefreshing, setRefreshing] = useState(false)

  const watch = useCallback((tell: () => void) => answers?.watch(key, tell) ?? (() => {}), [answers, key])
  const read = () => answers?.read<Reply>(key) ?? nothing
  const { data, failure } = useSyncExternalStore(watch, read, read)

  const load = async () => (answers && command ? answers.load(command) : undefined)
  const loadUnlessLasting = () => {
    if (!isLasting || data === undefined) void load()
  }
  const start = useEffectEvent(loadUnlessLasting)
  useEffect(() => start(), [answers, key])
  useReconnect(loadUnlessLasting)

  async function reload() {
    setRefreshing(true)
    const answer = await load()
    setRefreshing(false)
    return answer
  }

  const request = command ? command[''] : undefined
  return { request, data, failure, isLoading: data === undefined && !failure, isRefreshing, reload }
}
