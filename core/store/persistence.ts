import type { Store } from 'redux'
import { crashLog } from '@/core/analytics/crashLog'
import type { Kind } from '@/core/exchange/kinds'
import { receive } from '@/core/exchange/receive'
import { refreshEmployeeInterval, refreshHistoryInterval } from '@/core/filters/periods'
import { changeLocaleMoment } from '@/core/utils/dates'
import { secureStorage } from '@/platform/secureStorage'
import { storage } from '@/platform/storage'
import type { StoreAction } from './actionRecords'
import { RESTORE } from './actionTypes'
import type { RootState } from './rootReducer'
import { savedAuth, savedContacts, savedHistory, savedSettings, savedStatistic } from './savedKinds'
import type { HistoryState } from './slices/history'
import type { StatisticState } from './slices/statistic'

type AppStore = Store<RootState, StoreAction>

type Place = Pick<typeof storage, 'get' | 'set'>

const AUTH = 'root.auth'
const SETTINGS = 'root.settings'
const CONTACTS = 'root.deviceContacts'
const HISTORY = 'root.history'
const STATISTIC = 'root.statistic'

export interface Persistor {
  /** Settles, always, once the saved state is back in the store. */
  readonly restored: Promise<void>
}

/** Brings back what earlier runs saved, then saves each change. */
export function persistStore(store: AppStore): Persistor {
  const restored = restore(store).catch(error => crashLog('store', error))
  return { restored: restored.then(() => saveChanges(store)) }
}

/** What was saved, as far as this version of the app can use it. */
async function read<Value>(place: Place, key: string, kind: Kind<Value>): Promise<Value | undefined> {
  try {
    const saved: unknown = JSON.parse((await place.get(key)) ?? 'null')
    return receive(kind, saved, key).value ?? undefined
  } catch {
    crashLog('store', `${key} can't be read`) // the error itself may quote the entry
  }
}

async function restore(store: AppStore) {
  const [auth, settings, deviceContacts, history, statistic] = await Promise.all([
    read(secureStorage, AUTH, savedAuth),
    read(storage, SETTINGS, savedSettings),
    read(storage, CONTACTS, savedContacts),
    read(storage, HISTORY, savedHistory),
    read(storage, STATISTIC, savedStatistic),
  ])

  // The periods below start on the first day of this language's week.
  if (settings?.language) changeLocaleMoment(settings.language)

  const initial = store.getState()
  store.dispatch({
    type: RESTORE,
    saved: {
      auth: fill(initial.auth, auth),
      settings: { ...fill(initial.settings, settings), deviceContacts: deviceContacts ?? null },
      history: refreshHistory(fill(initial.history, history)),
      statistic: refreshStatistic(fill(initial.statistic, statistic)),
    },
  })
}

/** What is missing, or was of no use, begins anew. */
const fill = <State extends object>(initial: State, saved: Partial<State> = {}): State => ({
  ...initial,
  ...Object.fromEntries(Object.entries(saved).filter(([, value]) => value !== undefined)),
})

const refreshHistory = (history: HistoryState): HistoryState => ({
  ...history,
  htime: refreshHistoryInterval(history.htime),
  internal_htime: refreshHistoryInterval(history.internal_htime),
  my_calls_htime: refreshHistoryInterval(history.my_calls_htime),
})

const refreshStatistic = (statistic: StatisticState): StatisticState => ({
  ...statistic,
  employeeInterval: refreshEmployeeInterval(statistic.employeeInterval),
})

interface SavedPart {
  key: string
  place: Place
  select(state: RootState): unknown
}

const savedParts: SavedPart[] = [
  // The account goes with its secrets: one entry can't hold a new login beside an old password.
  { key: AUTH, place: secureStorage, select: state => state.auth },
  { key: SETTINGS, place: storage, select: state => state.settings },
  // A phone book can outgrow what Android reads back, and must not take the settings with it.
  { key: CONTACTS, place: storage, select: state => state.settings.deviceContacts },
  { key: HISTORY, place: storage, select: state => state.history },
  { key: STATISTIC, place: storage, select: state => state.statistic },
]

/** Looking at each field takes long in a big phone book, so only the settings are looked through. */
const toText = ({ key }: SavedPart, value: unknown) =>
  JSON.stringify(value, key === SETTINGS ? withoutContacts : undefined)

const withoutContacts = (field: string, value: unknown) => (field === 'deviceContacts' ? undefined : value)

function saveChanges(store: AppStore) {
  const saved = new Map(savedParts.map(part => [part, part.select(store.getState())]))
  const findChanged = () => savedParts.find(part => saved.get(part) !== part.select(store.getState()))
  let isSaving = false

  async function save() {
    if (isSaving || !findChanged()) return
    isSaving = true
    await null // whoever changed the state need not wait for the writing

    for (let part = findChanged(); part; part = findChanged()) {
      const value = part.select(store.getState())
      saved.set(part, value)
      await part.place.set(part.key, toText(part, value)).catch(() => crashLog('store', `${part.key} can't be written`))
      await new Promise(resolve => setTimeout(resolve)) // a big phone book takes long enough by itself
    }
    isSaving = false
  }

  store.subscribe(() => void save())
}
