/** Words of the standard recordings, by language. */
export const greetingTexts = {
  ru: {
    TELNUMS_GREETING_STANDART_TEXT: '«Здравствуйте! Пожалуйста, дождитесь ответа или наберите внутренний номер.»',
    TELNUMS_GREETING_IVR_TEXT: '«Здравствуйте! Выберите нужный пункт меню.»',
    TELNUMS_GREETING_OFFTIME_TEXT: '«Здравствуйте! Сейчас мы не работаем. Позвоните, пожалуйста, в рабочее время.»',
    TELNUMS_GREETING_VOICEMAIL_TEXT:
      '«Здравствуйте! Чтобы оставить сообщение, нажмите 1, чтобы отправить факс, нажмите 2.»',
    TELNUMS_GREETING_VOICEMAIL_NO_FAX_TEXT: '«Здравствуйте! Оставьте сообщение после сигнала.»',
    TELNUMS_GREETING_DUTY_TEXT: '«Здравствуйте! Сейчас вам ответит дежурный сотрудник.»',
    GROUP_TIMEOUT_VOICEMAIL_TEXT: '«Все сотрудники заняты. Оставьте сообщение, и мы вам перезвоним.»',
    GROUP_ADV_INFO_VM: '«Все сотрудники заняты. Пожалуйста, оставайтесь на линии.»',
    GROUP_ADV_CALLBACK_VM: '«Все сотрудники заняты. Чтобы заказать обратный звонок, нажмите 1.»',
  },
  en: {
    TELNUMS_GREETING_STANDART_TEXT: '“Hello! Please hold the line or dial an internal number.”',
    TELNUMS_GREETING_IVR_TEXT: '“Hello! Please choose from the menu.”',
    TELNUMS_GREETING_OFFTIME_TEXT: '“Hello! We are closed now. Please call again during working hours.”',
    TELNUMS_GREETING_VOICEMAIL_TEXT: '“Hello! Press 1 to leave a message, or 2 to send a fax.”',
    TELNUMS_GREETING_VOICEMAIL_NO_FAX_TEXT: '“Hello! Please leave a message after the tone.”',
    TELNUMS_GREETING_DUTY_TEXT: '“Hello! Our colleague on duty will answer in a moment.”',
    GROUP_TIMEOUT_VOICEMAIL_TEXT: '“Everybody is busy. Leave a message, and we will call you back.”',
    GROUP_ADV_INFO_VM: '“Everybody is busy. Please stay on the line.”',
    GROUP_ADV_CALLBACK_VM: '“Everybody is busy. Press 1 to be called back.”',
  },
}
