import type { SceneRows } from '@/core/router/sceneRow'
import type { ChoiceProps, DropDownProps } from '../rows/choices'
import { Popup } from './Popup'
import type { SwiperCardProps } from './swiperCardProps'
import type {
  BlackBoxProps,
  IosDropDownProps,
  PopupLeftIconProps,
  PopupProps,
  PromotionProps,
  WaitingPopupProps,
} from './types'

interface PopupScenes {
  // Popups of one kind have several keys, so that an opener can tell its own from another's.
  popup: PopupProps
  popupLogin: PopupProps
  popupShare: PopupProps
  popupIcon: PopupLeftIconProps
  popupLeftIcon: PopupLeftIconProps
  popupCheckList: ChoiceProps
  popupCheckListShare: ChoiceProps
  popupWaiting: WaitingPopupProps
  popupLoginWait: WaitingPopupProps
  popupWaitShare: WaitingPopupProps
  blackBox: BlackBoxProps
  blackBoxModal: BlackBoxProps
  dropDown: DropDownProps
  iosDropDown: IosDropDownProps
  promotion: PromotionProps

  // Cards on a sheet. A list of cards names what one is drawn from: `SwiperCardProps<…>`.
  mediaCard: SwiperCardProps
  showSurvey: SwiperCardProps
  notificationSlide: SwiperCardProps
  swiperCard: SwiperCardProps
}

declare module '@/core/router' {
  interface SceneProps extends PopupScenes {}
}

const cards = { screen: () => import('./SwiperCard').then(file => file.SwiperCard) }
/** Always at hand, because it also tells that the connection is lost. */
const popup = { screen: () => Promise.resolve(Popup) }
const actionList = { screen: () => import('./PopupLeftIcon').then(file => file.PopupLeftIcon) }
const checkList = { screen: () => import('./PopupCheckList').then(file => file.PopupCheckList) }
const waiting = { screen: () => import('./WaitingPopup').then(file => file.WaitingPopup) }
const notice = { screen: () => import('./BlackBox').then(file => file.BlackBox), isNotice: true }

/** The first ones to be fetched, because every screen may need them. */
export const popupScenes: SceneRows<PopupScenes> = {
  popup,
  popupLogin: popup,
  popupShare: popup,
  popupIcon: actionList,
  popupLeftIcon: actionList,
  popupCheckList: checkList,
  popupCheckListShare: checkList,
  popupWaiting: waiting,
  popupLoginWait: waiting,
  popupWaitShare: waiting,
  blackBox: notice,
  blackBoxModal: notice,
  dropDown: { screen: () => import('./DropDown').then(file => file.DropDown) },
  iosDropDown: { screen: () => import('./IosDropDown').then(file => file.IosDropDown) },
  promotion: { screen: () => import('./Promotion').then(file => file.Promotion) },

  mediaCard: cards,
  showSurvey: cards,
  notificationSlide: cards,
  swiperCard: cards,
}
