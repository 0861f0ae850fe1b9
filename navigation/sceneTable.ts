import type { SceneKey } from '@/core/router'
import { Popup } from '@/ui/popups/Popup'
import type { SceneTable } from './sceneRow'

const cards = { screen: () => import('@/ui/popups/SwiperCard').then(file => file.SwiperCard) }
/** Always at hand, because it also tells that the connection is lost. */
const popup = { screen: () => Promise.resolve(Popup) }
const actionList = { screen: () => import('@/ui/popups/PopupLeftIcon').then(file => file.PopupLeftIcon) }
const checkList = { screen: () => import('@/ui/popups/PopupCheckList').then(file => file.PopupCheckList) }
const waiting = { screen: () => import('@/ui/popups/WaitingPopup').then(file => file.WaitingPopup) }
const notice = { screen: () => import('@/ui/popups/BlackBox').then(file => file.BlackBox), isNotice: true }
const viaFilter = () => import('@/screens/history/filter/ViaFilter').then(file => file.ViaFilter)

/**
 * Every scene of the app, a row each. Two lines make a new one:
 * in `sceneProps.ts` its key and the props that it is opened with, here its screen and the stack that it opens in.
 * `SceneRouter.open('key', props)` opens it then, and does not compile before.
 */
export const sceneTable: SceneTable = {
  // Popups; the first ones to be fetched, because every screen may need them
  popup,
  popupLogin: popup,
  popupShare: popup,
  delNotePopup: popup,
  popupIcon: actionList,
  popupLeftIcon: actionList,
  popupCheckList: checkList,
  popupCheckListShare: checkList,
  popupWaiting: waiting,
  popupLoginWait: waiting,
  popupWaitShare: waiting,
  blackBox: notice,
  blackBoxModal: notice,
  iosDropDown: { screen: () => import('@/ui/popups/IosDropDown').then(file => file.IosDropDown) },
  promotion: { screen: () => import('@/ui/popups/Promotion').then(file => file.Promotion) },

  // The sign-in
  loginScene: {
    screen: () => import('@/login/DefaultLogin').then(file => file.DefaultLogin),
    stack: 'login',
    entrance: 'fade',
  },
  onboardScene: {
    screen: () => import('@/login/onboarding/Onboarding2').then(file => file.Onboarding2),
    stack: 'login',
    entrance: 'fade',
  },
  logintimeout: {
    screen: () => import('@/login/Logintimeout').then(file => file.Logintimeout),
    stack: 'login',
    entrance: 'fade',
  },
  restorePassword: {
    screen: () => import('@/login/RestorePassword').then(file => file.RestorePassword),
    stack: 'login',
  },
  changeTheme: {
    screen: () => import('@/login/ChangeTheme').then(file => file.ChangeTheme),
    stack: 'login',
    entrance: 'none',
    swipeBack: false,
  },
  qrLogin: {
    screen: () => import('@/login/qr/QRLogin').then(file => file.QRLogin),
    stack: 'login',
    swipeBack: false,
  },

  // Calls
  history: {
    screen: () => import('@/screens/history/History').then(file => file.History),
    stack: 'historyTab',
    showsTabBar: true,
  },
  historyFilter: {
    screen: () => import('@/screens/history/filter/HistoryFilter').then(file => file.HistoryFilter),
    stack: 'historyTab',
  },
  historyCalendar: {
    screen: () =>
      import('@/screens/history/filter/HistoryCustomPeriodCalendar').then(file => file.HistoryCustomPeriodCalendar),
    stack: 'historyTab',
  },
  viaFilter: { screen: viaFilter, stack: 'historyTab' },
  statisticViaFilter: { screen: viaFilter, stack: 'statisticTab' },
  lists: {
    screen: () => import('@/screens/history/filter/NamedFiltersList').then(file => file.NamedFiltersList),
    stack: ['historyTab', 'statisticTab'],
  },
  createList: {
    screen: () => import('@/screens/history/filter/NamedFiltersCreate').then(file => file.NamedFiltersCreate),
    stack: ['historyTab', 'statisticTab'],
  },
  historyNote: {
    screen: () => import('@/screens/history/card/HistoryNote').then(file => file.HistoryNote),
    entrance: 'side',
  },
  addTelnumInHistory: {
    screen: () => import('@/screens/history/card/AddTelnumInHistory').then(file => file.AddTelnumInHistory),
    entrance: 'side',
  },

  // Settings
  settings: {
    screen: () => import('@/screens/settings/Settings').then(file => file.Settings),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  language: {
    screen: () => import('@/screens/settings/Language').then(file => file.Language),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  themeMode: {
    screen: () => import('@/screens/settings/ThemeMode').then(file => file.ThemeMode),
    stack: 'settingsTab',
  },

  // Cards on a sheet
  historyCard: { screen: () => import('@/ui/popups/CallSwiperCard').then(file => file.CallSwiperCard) },
  statisticCard: cards,
  mediaCard: cards,
  showSurvey: cards,
  notificationSlide: cards,
  swiperCard: cards,
}

/** Lies over everything that is shown, not in a stack. */
export const isLayer = (name: SceneKey) => !sceneTable[name].stack

export const isScene = (name: string): name is SceneKey => name in sceneTable
