/*
 * Puts a question up through the fake navigator, closes it in one of four ways, and checks both
 * the promised answer and the last report sent.
 */
import { analyticsEvent } from '@/core/analytics/events'
import type { PopupProps } from '@/ui/popups/types'
import { connectFakeNavigator } from './fakeNavigator'
import { askFirst } from './messages'

jest.mock('@/core/analytics/events')

test.each<[string, (popup: PopupProps) => void, boolean, string | undefined]>([
  ['the word that confirms', popup => popup.secondAction?.method?.(), true, 'confirmed'],
  ['the button that cancels, or the way back', popup => popup.onCancel?.(), false, 'cancelled'],
  ['a touch beside it', popup => popup.onOutsideClick?.(), false, 'cancelled'],
  ['somebody else', () => {}, false, undefined],
])('a question closed by %s is answered', async (_case, close, expected, event) => {
  const { newest } = connectFakeNavigator<PopupProps>()
  const answer = askFirst({ confirm: 'Delete', events: { confirmed: 'confirmed', cancelled: 'cancelled' } })
  const popup = newest() ?? {}
  close(popup)
  // Follows in every case; after a button's answer its `resolve(false)` has no effect, since a
  // promise settles once.
  popup.onClose?.()
  await expect(answer).resolves.toBe(expected)
  // Without an `asked` name the opening report is undefined, and closing by somebody else adds
  // none after it.
  expect(analyticsEvent).toHaveBeenLastCalledWith(event)
})
