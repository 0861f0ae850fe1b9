import type { HistoryPageType } from '@/core/store/slices/history'
import type { PushData } from '@/core/store/slices/sessionSettings'
import type { PermissionStatus } from '@/platform/permissions/types'
import type { AddTelnumInHistoryProps } from '@/screens/history/card/AddTelnumInHistory'
import type { HistoryNoteProps } from '@/screens/history/card/HistoryNote'
import type { NamedFiltersCreateProps } from '@/screens/history/filter/NamedFiltersCreate'
import type { NamedFiltersListProps } from '@/screens/history/filter/NamedFiltersList'
import type { ViaFilterProps } from '@/screens/history/filter/ViaFilter'
import type { CallInfo } from '@/screens/history/types'
import type {
  BlackBoxProps,
  IosDropDownProps,
  PopupCheckListProps,
  PopupLeftIconProps,
  PopupProps,
  PromotionProps,
  WaitingPopupProps,
} from '@/ui/popups/types'
import type { CallCardsProps, SwiperCardProps } from '@/ui/popups/swiperCardProps'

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
    onboardScene: { onboardingUpdateFunction: () => void }
    logintimeout: object
    restorePassword: { email: string }
    changeTheme: object
    qrLogin: { cameraStatus: PermissionStatus }

    history: {
      /** When the user came to the tab. */
      sceneAction?: number
      /** The missed call whose notice the user has opened. */
      pushData?: PushData
      /** Shows the calls between colleagues. */
      goInternal?: boolean
      /** A new random number each time the user comes back from a call's card. */
      showAppReview?: number
    }
    historyFilter: { page: HistoryPageType }
    historyCalendar: { page: HistoryPageType }
    viaFilter: ViaFilterProps
    statisticViaFilter: ViaFilterProps
    lists: NamedFiltersListProps
    createList: NamedFiltersCreateProps
    historyNote: HistoryNoteProps
    addTelnumInHistory: AddTelnumInHistoryProps

    settings: { sceneAction?: number }
    language: object
    themeMode: object

    // Cards on a sheet. A list of cards names what one is drawn from: `SwiperCardProps<…>`.
    historyCard: CallCardsProps<CallInfo>
    statisticCard: SwiperCardProps
    mediaCard: SwiperCardProps
    showSurvey: SwiperCardProps
    notificationSlide: SwiperCardProps
    swiperCard: SwiperCardProps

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
