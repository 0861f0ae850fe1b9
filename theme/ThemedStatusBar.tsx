import { StatusBar } from 'react-native'

import { useTheme } from './useTheme'

/** The app draws under the system's bar, so only the colour of its content is ours to set. */
export function ThemedStatusBar() {
  return <StatusBar barStyle={useTheme().StatusBar.content} />
}
