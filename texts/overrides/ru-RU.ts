import type { Texts } from '../keys'

/** Russian texts that a partner words in its own way. */
export const overrides: Readonly<Record<string, Partial<Texts>>> = {
  brimlark: {
    INTEGRATION_CONNECT_CRM: 'Для подключения обратитесь в нашу службу поддержки.',
    STATISTIC_NOT_AVIALIABLE_TEXT2: 'Для подключения обратитесь в нашу службу поддержки.',
  },
  duskvane: {
    BILLING_DATA_INFO: 'Средства на оплату списываются с мастер-номера ^0',
    DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED: 'Доплата {1}. \nНедостаточно средств.',
    GROUP_ALL_COUNT: 'Всего {1}',
    LOGINTEL: 'Телефон или логин ВАТС',
    R: '₽',
    RUB: '₽/мес.',
    SETTINGS_LANGUAGE: 'Язык',
    SETTINGS_PHONES: 'Общие номера',
  },
  fennick: {
    ADDITIONAL_AM: 'Автоответчик и факс компании',
    SETTINGS_PHONES: 'Номера',
  },
  harvik: {
    ADDITIONAL_AM: 'Автоответчик и факс компании',
    ADDITIONAL_RESTRICTION: 'Разрешенные направления звонков',
    ADDITIONAL_SIPREG: 'Внешние номера',
    CURRENT_RATE: 'Версия Облачной АТС',
    DUSKVANE_SETTINGS_SUBSCRIPTION_HISTORY_INSTANT_PAYMENT_FAILED: 'Доплата {1}. \nНедостаточно средств.',
    GROUP_ALL_COUNT: 'Всего {1}',
    IVR: 'Голосовое меню',
    OPERATION_HISTORY_CONDITION: 'ОАТС. Изменение условий',
    R: '₽',
    RUB: '₽/мес.',
    SETTINGS_LANGUAGE: 'Язык',
    SETTINGS_PHONES_MY_NUMBER: 'Номера Харвик Бизнес',
    SIM_CARD: 'Корпоративная SIM-карта Харвик',
    TARIFF: 'Финансы',
    TELNUMS_GREETING_CUSTOM_LINK: '{nbsp}веб-интерфейс Облачной АТС',
  },
  pomira: {
    CRM_NEED_TURN_ON_TEXT_ONE: 'Для подключения обратитесь к вашему менеджеру или в службу поддержки  по телефону',
    STATISTIC_NOT_AVIALIABLE_TEXT2: 'Для подключения обратитесь к вашему менеджеру или в службу поддержки  по телефону',
  },
  sorvenet: {
    CONNECT_VATS: '',
    LOGIN_ENTER_LK: 'Личный кабинет Облачной АТС',
  },
}
