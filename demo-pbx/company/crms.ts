/** A customer system that the calls are told to. */
export interface Crm {
  /** Names its logo, too; "api" stands for a system of the company's own and has none. */
  key: string
  title: string | undefined
  isActive: boolean
}

export const makeCrms = (): Crm[] => [
  { key: 'tarno', title: undefined, isActive: true },
  { key: 'ronta', title: undefined, isActive: true },
  { key: 'antor', title: undefined, isActive: false },
  { key: 'api', title: 'Склад и сайт', isActive: true },
]

/** The exchange's own words, by language. */
export const crmTexts = {
  ru: {
    TARNO_CRM: 'Звонки и записи разговоров сохраняются в карточках клиентов.',
    RONTA_CRM: 'Пропущенный звонок сразу становится задачей менеджера.',
    ANTOR_CRM: 'Сделка создаётся с первым звонком клиента.',
  },
  en: {
    TARNO_CRM: 'Calls and their recordings are kept on the cards of the clients.',
    RONTA_CRM: 'A missed call becomes a task for the manager at once.',
    ANTOR_CRM: 'The first call of a client opens a deal.',
  },
}
