import type { AdditionIcon } from '@/core/config/constants'
import type { PushData } from '@/core/store/slices/sessionSettings'
import type { PopupProps } from '@/ui/popups/types'

declare module '@/core/router' {
  /** Every scene and what it is opened with. */
  interface SceneProps {
    loginScene: { isOnboarding?: boolean; afterOnboarding?: boolean }
    history: { sceneAction?: number; pushData?: PushData }
    popup: PopupProps
    popupLogin: PopupProps
    popupWaiting: { text?: string; onOpen?: () => void; onCancel?: () => void; withoutOpacity?: boolean }
    blackBox: {
      text: string
      iconName?: string
      addition?: AdditionIcon
      isTabBar?: boolean
      closeAction?: () => void
      currentScene?: string
      noTouch?: boolean
    }
  }
}
