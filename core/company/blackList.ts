import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { BlackListEntries } from '@/core/requests/history'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'

/** Characters of a reason. */
export const MAX_MESSAGE_LENGTH = 110

/** Under the names that the reports know them by. */
const refusals = {
  empty: 'BLACK_LIST_ERROR_EMPTY',
  'big range': 'BLACK_LIST_ERROR_BIG_RANGE',
  'only russian': 'BLACK_LIST_ERROR_NOT_RUSSIA',
  'less 11': 'BLACK_LIST_ERROR_LENGTH',
  'less 8': 'BLACK_LIST_ERROR_LENGTH_20',
  busy: 'BLACK_LIST_BUSY_NUMBER',
} as const satisfies Record<string, TextKey>

/** "*" at the end stands for any ending; with seven digits before it, that makes 10,000 numbers. */
function findRefusal(value: string, listed: BlackListEntries): keyof typeof refusals | undefined {
  if (!value) return 'empty'
  const isRussian = value.startsWith('7')
  if (value.includes('*')) {
    if (!isRussian) return 'only russian'
    return value.length < 8 ? 'big range' : undefined
  }
  if (isRussian && value.length !== 11) return 'less 11'
  if (value.length < 8 || value.length > 20) return 'less 8'
  return Object.hasOwn(listed, value) ? 'busy' : undefined
}

/** Whether a number, or the beginning of numbers, may join the black list. A refusal is told in the user's language. */
export function checkTelnum(value = '', onError: (text: string) => void = () => {}, listed: BlackListEntries = {}) {
  const type = findRefusal(value, listed)
  if (!type) return true
  onError(currentTexts[refusals[type]])
  amplitudeEvent(ampEvents.BLACK_LIST_VALIDATION_ERROR, { type })
  return false
}
