import { StatusBar } from 'react-native'
import { platform } from '@/platform/look'
import type { Theme } from './types'
import { useTheme } from './useTheme'

/** The app draws under the system's bar, so only the colour of its content is ours to set. iOS asks the stacks for it. */
export function ThemedStatusBar({ content }: { content?: Theme['StatusBar']['content'] }) {
  const theme = useTheme().StatusBar
  return platform !== 'ios' && <StatusBar barStyle={`${content ?? theme.content}-content`} />
}
