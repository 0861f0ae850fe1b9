import { useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { SceneRouter } from '@/core/router'
import { validatePhone } from '@/core/utils/phones'
import type { GreetingSelection } from '../../shared/greeting/types'
import { timeOutAction, type TimeoutAction } from '../departmentWords'
import type { GroupTimeoutSetting } from '../editor/groupValues'
import { useTargetName } from './useTargetName'

/** An employee or a department that takes the calls. */
export interface NoAnswerTarget {
  /** As the exchange names it in a department: a login, or "@" and the id of a department. */
  destination: string
  name: string
}

export type TimeoutDraft = ReturnType<typeof useTimeoutDraft>

/** What becomes of unanswered calls, while it is edited. Going back to an action brings back what it had. */
export function useTimeoutDraft(timeout: GroupTimeoutSetting, groupId: string | undefined) {
  const { tmd: stored = '' } = timeout
  const first = timeOutAction(stored)
  const [tm, setInterval] = useState(timeout.tm)
  const [action, setAction] = useState(first)
  const [number, setNumber] = useState(first === 'telnum' ? stored.replace(/^#\+?/, '') : '')
  const [picked, setPicked] = useState<NoAnswerTarget>()
  const [message, setMessage] = useState<GreetingSelection>()
  const storedTarget = first === 'acc_group' ? stored : undefined
  const storedName = useTargetName(storedTarget)
  const target = picked ?? (storedTarget ? { destination: storedTarget, name: storedName } : undefined)

  function openPicker() {
    TrackPlayerManager.clear()
    SceneRouter.open('groupSelectTimeout', {
      groupId,
      selected: target?.destination,
      onAnsweredChanged(next) {
        setPicked(next)
        setAction('acc_group')
      },
    })
  }
  function choose(next: TimeoutAction) {
    if (next === 'acc_group' && !target) openPicker()
    else setAction(next)
  }
  function chooseInterval(seconds: number) {
    analyticsEvent('no_answer_interval', 'interval', `${seconds}s`)
    setInterval(seconds)
  }

  const own = message?.isCustomGreeting ? message.greeting : undefined
  const { vm, vmn } = message ? { vm: own?.storageFileName, vmn: own?.fileName } : timeout
  const destinations: Record<TimeoutAction, string | undefined> = {
    vm: '',
    telnum: validatePhone(number) ? undefined : formatNumber(number, stored),
    acc_group: target?.destination,
  }
  const tmd = destinations[action]

  return {
    tm,
    action,
    number,
    target,
    message: message ?? { isCustomGreeting: !!vm, greeting: { storageFileName: vm, fileName: vmn } },
    /** Nothing while the calls would lead nowhere. */
    result: tmd === undefined ? undefined : { tm, tmd: tmd || undefined, vm, vmn },
    choose,
    chooseInterval,
    setNumber,
    setMessage,
    openPicker,
  }
}

/** The exchange wants outside numbers with their plus. One that it has without stays as it is. */
const formatNumber = (number: string, stored: string) => (stored === `#${number}` ? stored : `#+${number}`)
