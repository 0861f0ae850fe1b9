import type { PopupProps } from '@/ui/popups/types'
import { analyticsEvent } from './analytics/events'
import { askFirst } from './messages'
import { SceneRouter, type SceneNavigator } from './router'

jest.mock('./analytics/events')

test.each<[string, (popup: PopupProps) => void, boolean, string | undefined]>([
  ['the word that confirms', popup => popup.secondAction?.method?.(), true, 'confirmed'],
  ['the button that cancels, or the way back', popup => popup.onCancel?.(), false, 'cancelled'],
  ['a touch beside it', popup => popup.onOutsideClick?.(), false, 'cancelled'],
  ['somebody else', () => {}, false, undefined],
])('a question closed by %s is answered', async (_case, close, expected, event) => {
  let popup: PopupProps = {}
  const open = (_key: string, props: PopupProps) => ((popup = props), 'popup-1')
  SceneRouter.connect({ open } as unknown as SceneNavigator)

  const answer = askFirst({ confirm: 'Delete', events: { confirmed: 'confirmed', cancelled: 'cancelled' } })
  close(popup)
  popup.onClose?.()
  await expect(answer).resolves.toBe(expected)
  expect(analyticsEvent).toHaveBeenLastCalledWith(event)
})
