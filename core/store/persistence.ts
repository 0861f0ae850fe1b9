import type { Store } from 'redux'
import { crashLog } from '@/core/analytics/crashLog'
import type { DateRange } from '@/core/filters/historyFilters'
import { refreshEmployeeInterval, refreshHistoryInterval } from '@/core/filters/periods'
import { changeLocaleMoment } from '@/core/utils/dates'
import { secureStorage } from '@/platform/secureStorage'
import { storage } from '@/platform/storage'
import type { StoreAction } from './actionRecords'
import { RESTORE } from './actionTypes'
import type { RootState } from './rootReducer'
import type { AuthState } from './slices/auth'
import type { HistoryState } from './slices/history'
import type { DeviceContacts, SettingsState } from './slices/settings'
import type { StatisticState } from './slices/statistic'

type AppStore = Store<RootState, StoreAction>

type Place = typeof storage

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

async function read<Value>(place: Place, key: string): Promise<Value | undefined> {
  try {
    const value: Value | null = JSON.parse((await place.get(key)) ?? 'null')
    return value ?? undefined
  } catch {
    crashLog('store', `${key} can't be read`) // the error itself may quote the entry
  }
}

async function restore(store: AppStore) {
  const [auth, settings, deviceContacts, history, statistic] = await Promise.all([
    read<AuthState>(secureStorage, AUTH),
    read<SettingsState>(storage, SETTINGS),
    read<DeviceContacts>(storage, CONTACTS),
    read<HistoryState>(storage, HISTORY),
    read<StatisticState>(storage, STATISTIC),
  ])

  // The periods below start on the first day of this language's week.
  if (settings?.language) changeLocaleMoment(settings.language)

  const initial = store.getState()
  store.dispatch({
    type: RESTORE,
    saved: {
      auth: { ...initial.auth, ...auth },
      settings: { ...initial.settings, ...settings, deviceContacts: deviceContacts ?? null },
      history: orElse(initial.history, () => refreshHistory({ ...initial.history, ...history })),
      statistic: orElse(initial.statistic, () => refreshStatistic({ ...initial.statistic, ...statistic })),
    },
  })
}

/** What another version of the app has saved differently must not cost the account. */
function orElse<Part>(initial: Part, restorePart: () => Part): Part {
  try {
    return restorePart()
  } catch (error) {
    crashLog('store', error)
    return initial
  }
}

/** Dates are saved as texts. */
const reviveDates = <Range extends DateRange>(range: Range): Range => ({
  ...range,
  dateFrom: new Date(range.dateFrom),
  dateTo: new Date(range.dateTo),
})

const refreshHistory = (history: HistoryState): HistoryState => ({
  ...history,
  htime: refreshHistoryInterval(reviveDates(history.htime)),
  internal_htime: refreshHistoryInterval(reviveDates(history.internal_htime)),
  my_calls_htime: refreshHistoryInterval(reviveDates(history.my_calls_htime)),
})

function refreshStatistic(statistic: StatisticState): StatisticState {
  const [from, to] = statistic.phoneFilters.interval
  return {
    ...statistic,
    employeeInterval: refreshEmployeeInterval(reviveDates(statistic.employeeInterval)),
    phoneFilters: { ...statistic.phoneFilters, interval: from && to ? [new Date(from), new Date(to)] : [] },
  }
}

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
