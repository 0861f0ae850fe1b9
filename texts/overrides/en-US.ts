import type { Texts } from '../keys'

/** English texts that a partner words in its own way. */
export const overrides: Readonly<Record<string, Partial<Texts>>> = {
  brimlark: {
    INTEGRATION_CONNECT_CRM: 'To connect, please contact our support team.',
    STATISTIC_NOT_AVIALIABLE_TEXT2: 'Please contact our support team to connect.',
  },
  duskvane: {
    BILLING_DATA_INFO: 'Payment is deducted from the master number ^0',
    DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED: 'Supplement {1}.\nInsufficient funds.',
    GROUP_ALL_COUNT: 'Total {1}',
    IVR_VOICE_MENU: 'Number self-service menu ^0',
    IVR_VOICE_MENU_REST: 'Self-service menu number ^0 (off-hours)',
    LOGINTEL: 'Phone or login PBX',
    R: '₽',
    RUB: '₽/month',
    SETTINGS_LANGUAGE: 'Language',
    SETTINGS_PHONES: 'Common numbers',
  },
  fennick: {
    ADDITIONAL_AM: 'Answerphone and fax',
    SETTINGS_PHONES: 'Numbers',
  },
  harvik: {
    ADDITIONAL_AM: 'Company answerphone and fax',
    ADDITIONAL_RESTRICTION: 'Allowed call directions',
    ADDITIONAL_SIPREG: 'External numbers',
    CURRENT_RATE: 'Cloud PBX version',
    DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED: 'Supplement {1}.\nInsufficient funds.',
    GROUP_ALL_COUNT: 'Total {1}',
    IVR: 'Voice Menu',
    OPERATION_HISTORY_CONDITION: 'Cloud PBX. Change of terms',
    R: '₽',
    RUB: '₽/month',
    SETTINGS_LANGUAGE: 'Language',
    SETTINGS_PHONES_MY_NUMBER: 'Harvik Business numbers',
    SIM_CARD: 'SIM-card Harvik',
    TARIFF: 'Finance',
    TELNUMS_GREETING_CUSTOM_LINK: '{nbsp}Cloud PBX web interface',
  },
  pomira: {
    CRM_NEED_TURN_ON_TEXT_ONE: 'To connect, contact your manager or support by phone',
    STATISTIC_NOT_AVIALIABLE_TEXT2: 'To connect, contact your manager or support by phone',
  },
  sorvenet: {
    CONNECT_VATS: '',
    LOGIN_ENTER_LK: 'Personal account Cloud PBX',
  },
}
