import { AppRegistry, Text } from 'react-native'
import { Provider } from 'react-redux'
import { store, useAppSelector, type RootState } from '@/core/store/store'

const COMPONENTS = 200
const CHANGES = 2_000

/** What screens, rows and icons read most. */
const selectors: ((state: RootState) => unknown)[] = [
  state => state.settings.partner,
  state => state.settings.language,
  state => state.login.accessRights,
  state => state.login.ws,
  state => state.auth.account,
  state => state.sessionHistory.historyLocalNotes,
  state => state.sessionSettings.listenedRecords,
  state => state.network.isConnected,
]

function Connected({ select }: { select: (state: RootState) => unknown }) {
  return <Text testID="connected">{String(useAppSelector(select))}</Text>
}

function Screen() {
  return (
    <Provider store={store}>
      {Array.from({ length: COMPONENTS / selectors.length }, (_, row) =>
        selectors.map((select, index) => <Connected key={`${row}.${index}`} select={select} />),
      )}
    </Provider>
  )
}

AppRegistry.registerComponent('bench', () => Screen)
AppRegistry.runApplication('bench', { rootTag: document.body.appendChild(document.createElement('main')) })

/** Milliseconds that one change takes, told to every component and shown by none. */
function measureChange() {
  const start = performance.now()
  for (let change = 0; change < CHANGES; change++) store.dispatch({ type: 'TAB', tab: change })
  return (performance.now() - start) / CHANGES
}

Object.assign(window, { measureChange })
