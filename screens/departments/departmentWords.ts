import type { Distribution, GroupAdvancedOptions } from '@/core/requests/departments'
import { capitalize, russianDeclension } from '@/core/utils/format'
import { currentTexts } from '@/texts/table'

// Each answers in the words of the current language and partner.

export const getOrders = (): Record<Distribution, string> => ({
  ALL: currentTexts.GROUPS_ORDER_ALL,
  EVENLY: currentTexts.GROUPS_ORDER_EVENLY,
  BYORDER: currentTexts.GROUPS_ORDER_BYORDER,
  WATERFALL: currentTexts.GROUPS_ORDER_WATERFALL,
  NOBODY: currentTexts.GROUPS_ORDER_NOBODY,
})

/** Where a call goes that nobody has answered: to the company's answering machine, out of it, or to others in it. */
export type TimeoutAction = 'vm' | 'telnum' | 'acc_group'

export const getTimeoutActions = (): Record<TimeoutAction, string> => ({
  vm: currentTexts.GROUP_TIMEOUT_VOICEMAIL,
  telnum: currentTexts.GROUP_TIMEOUT_TELNUM,
  acc_group: currentTexts.GROUP_TIMEOUT_ACCOUNT,
})

export function timeOutAction(destination: string | null | undefined): TimeoutAction {
  if (!destination) return 'vm'
  return destination.startsWith('#') ? 'telnum' : 'acc_group'
}

/** Seconds until a call counts as unanswered. */
export const defaultTmInterval = 120

export const getTimeoutIntervals = (): Record<number, string> => ({
  15: currentTexts.TIME_INTERVAL_TEXT15,
  30: currentTexts.TIME_INTERVAL_TEXT30,
  60: currentTexts.TIME_INTERVAL_TEXT60,
  120: currentTexts.TIME_INTERVAL_TEXT120,
  300: currentTexts.TIME_INTERVAL_TEXT300,
  600: currentTexts.TIME_INTERVAL_TEXT600,
})

/** Seconds that one member rings. */
export const defaultRingTime = 15

export const getRingTimes = (): Record<number, string> => ({
  5: currentTexts.TIME_INTERVAL5,
  10: currentTexts.TIME_INTERVAL10,
  15: currentTexts.TIME_INTERVAL15,
  20: currentTexts.TIME_INTERVAL20,
  25: currentTexts.TIME_INTERVAL25,
  30: currentTexts.TIME_INTERVAL30,
})

/** A table of texts as entries to choose from. */
export const toChoices = (texts: Record<number, string>) =>
  Object.entries(texts).map(([key, text]) => ({ key: Number(key), text: capitalize(text) }))

/** What callers are offered who wait long. */
export function getAdvancedText({ st, queue, cb }: GroupAdvancedOptions): string {
  if (!st) return currentTexts.GROUPS_FOR_CLIENTS_OFF
  if (queue) return cb ? currentTexts.GROUP_ADV_STATUS_QUEUE_CB : currentTexts.GROUP_ADV_STATUS_QUEUE
  return cb ? currentTexts.GROUP_ADV_STATUS_CB : currentTexts.GROUP_ADV_INFO
}

export const countMembers = (count: number) => `${count} ${russianDeclension(currentTexts.employeeTitles, count)}`
