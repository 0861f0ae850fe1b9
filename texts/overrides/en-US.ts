import type { Texts } from '../keys'

/** English texts that a partner words in its own way. An empty text hides what it labels. */
export const overrides: Readonly<Record<string, Partial<Texts>>> = {
  harvik: {
    ACCOUNTS_NO_SIM_TEXT:
      'There are no free SIM cards right now.\n\nYou can connect a SIM card on the Cloud PBX website.',
    ACCOUNTS_SUCCESS: 'You can add an employee',
    ACCOUNT_LIMIT:
      'You have created the maximum number of employees. You can increase it in the Cloud PBX web interface.',
    ACCOUNT_LIMIT_TITLE: 'Employee limit',
    ADDITIONAL_AM: 'Company answerphone and fax',
    ADDITIONAL_NEXT_VERSION_DESCRIPTION: 'You can set up this function in the Cloud PBX web version.',
    ADDITIONAL_RESTRICTION: 'Allowed call directions',
    ADDITIONAL_SIPREG: 'External numbers',
    API_MY_CRM: 'Cloud PBX integration with your CRM via REST API.',
    BILLING_DATA_INFO: 'Funds for payment are debited from your account',
    BINDING_LOGIN: 'Cloud PBX login',
    CONNECT_VATS: 'Get a Cloud PBX',
    CRM_ISNOTAVIALIABLE: 'Integrations are not available',
    CRM_ISNOTAVIALIABLE_TEXT_PARTTWO: 'You can connect additional CRM systems on the Cloud PBX website.',
    CRM_NEED_TURN_ON_TEXT_ONE: 'You can enable integrations in the Cloud PBX web interface.',
    CURRENT_RATE: 'Cloud PBX version',
    DASHBOARD_INCOMING_NUMBER_TEXT: 'incoming\ncalls',
    DASHBOARD_OUTGOING_NUMBER_TEXT: 'outgoing\ncalls',
    DATA_SAVED_INFO: 'Just in case, we saved your data for',
    DEMO_PERID_INFO_ONE: 'Demo period of using the Cloud PBX service will last',
    DEMO_PERID_INFO_TWO:
      'During the demo period, there is a limit on the number of calls that can be made at the same time. You can remove the restriction and transfer to commercial mode on the Cloud PBX website.',
    DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED: 'Supplement {1}.\nInsufficient funds.',
    ERROR_NO_NETINFO: 'No internet connection.\nCheck the connection and try again.',
    FAX_COMPANY_TEXT: 'You can set up the company fax in the Cloud PBX web interface.',
    GROUPS_OPTION_EFFECTIVE_SALE:
      'The “Effective sales” option is not enabled. You can enable it in the Cloud PBX web interface.',
    GROUPS_RESTRICT_TEXT2:
      "The Lite version doesn't include departments and group call processing. Change the version in the Cloud PBX web interface to make the section available to you.",
    GROUPS_RESTRICT_TEXT2_INDIVIDUAL:
      "Your Cloud PBX version doesn't include departments and group call processing. To connect, contact your manager or support by phone",
    GROUP_ALL_COUNT: 'Total {1}',
    GROUP_OPTION_BLOCKER: 'You can activate the option in the Cloud PBX web interface.',
    GROUP_OPTION_BLOCKER_TITLE: 'The option is not available',
    INTEGRATION_CONNECT_CRM: 'You can connect additional CRM systems in the Cloud PBX web interface.',
    IVR: 'Voice Menu',
    LOGIN_EMAIL_ERROR:
      'Enter your login as name@domain, for example john@example.com. The domain is the address of your Cloud PBX.',
    LOGIN_ENTER_BLOCKED: 'Your Cloud PBX is blocked.\nTo unlock it, contact your manager or support.',
    LOGIN_ENTER_LK: 'to Cloud PBX',
    LOGIN_FORMAT_ERROR:
      'Enter your login as name@domain, for example john@example.com. The domain is the address of your Cloud PBX.',
    NO_NETWORK_TEXT: "Data couldn't be loaded. Please check your internet connection and try again.",
    NO_NUMS_MAIN_TEXT: 'Add a number on the Cloud PBX website.',
    ONBOARDING_TITLE_CARD3: 'Cloud PBX management',
    OPERATION_HISTORY_CONDITION: 'ОАТС. Изменение условий',
    QR_ERROR_EXTERNAL:
      'Interesting code, but it is not suitable for authorization. For security purposes, use only the QR code from the Cloud PBX web account profile.',
    QR_ERROR_INSTALLATION_CODE:
      'It seems that this is the code for installing the app, but it will not work for authorization. For security purposes, use only the QR code from the Cloud PBX web account profile.',
    QR_INSTRUCTIONS: 'To log in with the QR code from the Cloud PBX web interface, allow access to your camera.',
    R: '₽',
    RESTORE_PASSWORD_TEXT:
      "Enter your Cloud PBX login. We'll send a link for changing the password to the e-mail in your profile.",
    RUB: '₽/month',
    SETTINGS_IS_EXIT_TITLE: 'Sign out of Cloud PBX account?',
    SETTINGS_LANGUAGE: 'Language',
    SETTINGS_PBX: 'Cloud PBX settings',
    SETTINGS_PHONES_MY_NUMBER: 'Harvik Business numbers',
    SETTINGS_RECOMMEND_RATE_HIGH: 'I like it very much',
    SETTINGS_RECOMMEND_RATE_LOW: "I don't like it at all",
    SIM_CARD: 'SIM-card Harvik',
    SIM_CARD_DELETED_TEXT: 'You can add a SIM card',
    STATISTIC_NOT_AVIALIABLE_TEXT2:
      'The Statistics option is not available in your Cloud PBX. You can enable it in the web interface.',
    TARIFF: 'Finance',
    TELNUMS_GREETING_CUSTOM_LINK: '{nbsp}Cloud PBX web interface',
    TELNUMS_GREETING_CUSTOM_TEXT_LOAD: 'You can upload your autoresponder message through the Cloud PBX web interface.',
    TELNUMS_IVR_ALERT: 'Voice menu setting is possible only in the Cloud PBX web interface.',
    WEB_INTERFACE_LINK: 'in the Cloud PBX web interface.',
  },
  duskvane: {
    ACCOUNTS_SUCCESS: 'You can add an employee',
    ACCOUNT_LIMIT:
      'You have created the maximum number of employees. You can increase it in the Virtual PBX web interface.',
    ADDITIONAL_AM_TEXT:
      'Selected employees will be able to receive messages from the autoresponder and fax to their e-mail. You can select them in the web interface.',
    BILLING_DATA_INFO: 'Payment is deducted from the master number ^0',
    CRM_NEED_TURN_ON_TEXT_ONE: 'You can enable integrations in the Virtual PBX web interface.',
    DASHBOARD_INCOMING_NUMBER_TEXT: 'incoming\ncalls',
    DASHBOARD_OUTGOING_NUMBER_TEXT: 'outgoing\ncalls',
    DATA_SAVED_INFO: 'Just in case, we saved your data for',
    DEMO_PERID_INFO_TWO:
      'During the demo period, there is a limit on the number of calls that can be made at the same time.{br}You can remove the restriction and transfer to commercial mode in the Virtual PBX web interface.',
    DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED: 'Supplement {1}.\nInsufficient funds.',
    ERROR_NO_NETINFO: 'No internet connection.\nCheck the connection and try again.',
    FAX_COMPANY_TEXT: 'You can set up the company fax in the Virtual PBX web interface.',
    GROUPS_RESTRICT_TEXT2:
      "Your version doesn't include departments and group call processing. You can enable them in the Virtual PBX web interface.",
    GROUPS_RESTRICT_TEXT2_INDIVIDUAL:
      "Your Virtual PBX version doesn't include departments and group call processing. You can enable them in the web interface or by phone",
    GROUP_ALL_COUNT: 'Total {1}',
    GROUP_OPTION_BLOCKER: 'You can activate the option in the Virtual PBX web interface.',
    GROUP_OPTION_BLOCKER_TITLE: 'The option is not enabled',
    IVR_VOICE_MENU: 'Number self-service menu ^0',
    IVR_VOICE_MENU_REST: 'Self-service menu number ^0 (off-hours)',
    LOGINTEL: 'Phone or login PBX',
    NO_NETWORK_TEXT: "Data couldn't be loaded. Please check your internet connection and try again.",
    NO_NUMS_MAIN_TEXT: 'Add a number in the Virtual PBX web interface.',
    ONBOARDING_TEXT_CARD3: 'Set up employees, departments and common numbers right from your phone.',
    R: '₽',
    RUB: '₽/month',
    SETTINGS_LANGUAGE: 'Language',
    SETTINGS_PHONES: 'Common numbers',
    SETTINGS_RECOMMEND_RATE_HIGH: 'I like it very much',
    SETTINGS_RECOMMEND_RATE_LOW: "I don't like it at all",
    SIM_CARD_DELETED_TEXT: 'You can add a SIM card',
    STATISTIC_NOT_AVIALIABLE_TEXT2:
      'The Statistics option is not available in your Virtual PBX. You can enable it in the web interface.',
  },
  sorvenet: {
    CONNECT_VATS: '',
    LOGIN_ENTER_LK: 'Personal account Cloud PBX',
  },
  brimlark: {
    INTEGRATION_CONNECT_CRM: 'To connect, please contact our support team.',
    STATISTIC_NOT_AVIALIABLE_TEXT2: 'Please contact our support team to connect.',
  },
  pomira: {
    CRM_NEED_TURN_ON_TEXT_ONE: 'To connect, contact your manager or support by phone',
    STATISTIC_NOT_AVIALIABLE_TEXT2: 'To connect, contact your manager or support by phone',
  },
  fennick: {
    ADDITIONAL_AM: 'Answerphone and fax',
    SETTINGS_PHONES: 'Numbers',
  },
}
