export type AccountRole = 'a' | 'h' | 'u' | 'r'

/** What the exchange lets this user see. Without any of it the role decides. */
export interface AccessRights {
  dashboard?: boolean
  history?: { external?: CallsRight; inner?: CallsRight; my?: CallsRight }
  statistics?: boolean | { numeric?: boolean; rating?: boolean; telnums?: boolean }
  tariff?: boolean
}

interface CallsRight {
  calls?: boolean
}
