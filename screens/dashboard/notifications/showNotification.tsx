import type { IconName } from '@/assets/icon_sets/names'
import { canVisit } from '@/core/access/visits'
import { analyticsEvent } from '@/core/analytics/events'
import type { ServerNotification } from '@/core/requests/notification'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import { openWebInterface } from '@/core/utils/openWebInterface'
import { currentTexts } from '@/texts/table'
import { NotificationCard } from './NotificationCard'

type Notification = ServerNotification['data']

/** Shows a notification of the exchange in the form that it names; one of an unknown form is passed over. */
export function showNotification(data: Notification) {
  const { type, title = '', text, icon, button } = data
  const follow = button && (() => followButton(button))

  if (type === 'card') {
    SceneRouter.open('notificationSlide', {
      name: title || text || '',
      content: <NotificationCard data={data} onPress={follow} />,
    })
  } else if (type === 'popup') {
    const close = () => analyticsEvent('close_promo')
    void tell({
      title,
      text,
      icon: icon ? { name: icon as IconName } : undefined,
      close: currentTexts.ANDROID_OK_BUTTON,
      action: button?.text ? { title: button.text, method: follow } : undefined,
      onCancel: close,
      onOutsideClick: close,
    })
  } else if (type === 'slide') {
    SceneRouter.open('notification', { data, onPress: follow })
  }
}

/** Leads to a page of the web, or to a scene that the user may see. The notification closes first. */
function followButton({ link, action }: NonNullable<Notification['button']>) {
  SceneRouter.jump('dashboard')
  if (link) openWebInterface(link)
  else if (canVisit(action)) SceneRouter.open(action, {})
}
