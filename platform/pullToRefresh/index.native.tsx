import { RefreshControl as SystemRefreshControl } from 'react-native'
import type { RefreshControl as RefreshControlType } from './types'

export const RefreshControl: RefreshControlType = ({ color, label, ...others }) => (
  <SystemRefreshControl {...others} tintColor={color} colors={[color]} />
)
