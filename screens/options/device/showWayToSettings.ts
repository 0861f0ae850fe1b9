import { tell } from '@/core/router/messages'
import { openSystemSettings } from '@/platform/links'
import { currentTexts } from '@/texts/table'

interface Way {
  title: string
  text: string
  /** Word of the button that leads there. */
  button: string
  onOpen?: () => void
  /** The message stays while the user is away. */
  staysOpen?: boolean
  onClose?: () => void
}

/** Something has been refused for good: only the phone's own settings can change that. */
export const showWayToSettings = ({ title, text, button, onOpen, staysOpen = false, onClose }: Way) =>
  tell({
    title,
    text,
    icon: { name: 'warning' },
    close: currentTexts.CANCEL,
    action: {
      title: button,
      automaticallyClose: staysOpen,
      dontCheckInternet: true,
      method: () => {
        void openSystemSettings()
        onOpen?.()
      },
    },
  }).then(onClose)
