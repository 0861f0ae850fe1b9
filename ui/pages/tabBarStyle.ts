import type { ViewStyle } from 'react-native'
import type { Theme } from '@/theme/types'

/** The look of the navigator's bottom bar. */
export const tabBarStyle = ({ shadow, ...tabBar }: Theme['TabBar']): ViewStyle => ({
  ...tabBar,
  width: '100%',
  ...shadow,
})
