import type { PushData } from '@/core/store/slices/sessionSettings'
import type { PermissionStatus } from '@/platform/permissions/types'
import type {
  BlackBoxProps,
  IosDropDownProps,
  PopupCheckListProps,
  PopupLeftIconProps,
  PopupProps,
  PromotionProps,
  WaitingPopupProps,
} from '@/ui/popups/types'

declare module '@/core/router' {
  /** Every scene and what it is opened with. */
  interface SceneProps {
    loginScene: {
      isOnboarding?: boolean
      afterOnboarding?: boolean
      /** Told as soon as the sign-in is shown inside the onboarding. */
      onboardingUpdateFunction?: () => void
      /** A link for a new password has been sent for this login. */
      refreshLogin?: string
    }
    logintimeout: object
    restorePassword: { email: string }
    changeTheme: object
    qrLogin: { cameraStatus: PermissionStatus }
    history: { sceneAction?: number; pushData?: PushData }

    // Popups of one kind have several keys, so that an opener can tell its own from another's.
    popup: PopupProps
    popupLogin: PopupProps
    popupShare: PopupProps
    delNotePopup: PopupProps
    popupIcon: PopupLeftIconProps
    popupLeftIcon: PopupLeftIconProps
    popupCheckList: PopupCheckListProps
    popupCheckListShare: PopupCheckListProps
    popupWaiting: WaitingPopupProps
    popupLoginWait: WaitingPopupProps
    popupWaitShare: WaitingPopupProps
    blackBox: BlackBoxProps
    blackBoxModal: BlackBoxProps
    iosDropDown: IosDropDownProps
    promotion: PromotionProps
  }
}
