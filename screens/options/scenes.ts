import type { SceneRow, SceneRows } from '@/core/router/sceneRow'
import type { AddTelnumProps } from './blackList/AddTelnumForm'
import type { OptionPageProps, optionPages } from './menu/optionPages'
import type { WebViewContentProps } from './menu/WebViewContent'

type OptionPageScenes = { [Key in keyof typeof optionPages]: OptionPageProps }

interface OptionScenes extends OptionPageScenes {
  additional: object
  addSettBL: object
  addTelnum: AddTelnumProps
  webViewContent: WebViewContentProps

  pushNotifications: object
  missedCalls: object
  contactSynchronization: object
  integrations: object

  feedback: object
  recommend: object
}

declare module '@/core/router' {
  interface SceneProps extends OptionScenes {}
}

const page = (
  key: keyof typeof optionPages,
  title?: SceneRow<OptionPageProps>['title'],
): SceneRow<OptionPageProps> => ({
  title,
  screen: () => import('./menu/optionPages').then(file => file.optionPages[key]),
  stack: 'settingsTab',
  showsTabBar: true,
})

export const optionScenes: SceneRows<OptionScenes> = {
  additional: {
    screen: () => import('./menu/AdditionalSetts').then(file => file.AdditionalSetts),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  addSettOutgoing: page('addSettOutgoing', 'ADDITIONAL_OUTGOING'),
  addSettTZ: page('addSettTZ', 'ADDITIONAL_TIME_ZONE'),
  addSettMusic: page('addSettMusic', 'ADDITIONAL_MUSIC'),
  addSettRecord: page('addSettRecord', 'ADDITIONAL_RECORD'),
  additionalNoRuleRec: page('additionalNoRuleRec'),
  addSettAM: page('addSettAM', 'ADDITIONAL_AM'),
  addSettBLF: page('addSettBLF', 'ADDITIONAL_BLF'),
  noContentBL: page('noContentBL', 'ADDITIONAL_BLACK_LIST'),
  addSettRestr: page('addSettRestr', 'ADDITIONAL_RESTRICTION'),
  addSettMissed: page('addSettMissed', ['ADDITIONAL_MISSED_TITLE', 'ADDITIONAL_MISSED']),
  additionalNoRuleMissed: page('additionalNoRuleMissed'),
  addSettSMS: page('addSettSMS', 'ADDITIONAL_SMS'),
  additionalNoRuleSMS: page('additionalNoRuleSMS'),
  addCallbackWidget: page('addCallbackWidget', 'ADDITIONAL_CALLBACK_WIDGET'),
  addSipReg: page('addSipReg', 'ADDITIONAL_SIPREG'),
  additionalNoRuleSipReg: page('additionalNoRuleSipReg'),
  addSipRout: page('addSipRout', ['ADDITIONAL_SIPURITRANS_TITLE', 'ADDITIONAL_SIPURITRANS']),
  additionalNoRuleSipUriTrans: page('additionalNoRuleSipUriTrans'),
  additionalNoRule: page('additionalNoRule'),
  webViewContent: {
    screen: () => import('./menu/WebViewContent').then(file => file.WebViewContent),
    stack: ['settingsTab', 'login'],
  },

  addSettBL: {
    screen: () => import('./blackList/BlackList').then(file => file.BlackList),
    stack: 'settingsTab',
  },
  addTelnum: {
    screen: () => import('./blackList/AddTelnumForm').then(file => file.AddTelnumForm),
    stack: 'settingsTab',
  },

  pushNotifications: {
    screen: () => import('./device/PushNotifications').then(file => file.PushNotifications),
    stack: 'settingsTab',
  },
  missedCalls: {
    screen: () => import('./device/MissedCalls').then(file => file.MissedCalls),
    stack: 'settingsTab',
  },
  contactSynchronization: {
    screen: () => import('./device/ContactSynchronization').then(file => file.ContactSynchronization),
    stack: 'settingsTab',
  },
  integrations: {
    screen: () => import('./integrations/Integrations').then(file => file.Integrations),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },

  feedback: {
    screen: () => import('./feedback/Feedback').then(file => file.Feedback),
    stack: 'settingsTab',
  },
  recommend: {
    screen: () => import('./feedback/Recommend').then(file => file.Recommend),
    stack: 'settingsTab',
  },
}
