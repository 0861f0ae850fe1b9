import { Text } from 'react-native'
import type { CallInfo } from '../types'

/** The card of one call. */
export function HistoryCard({ call }: { call: CallInfo }) {
  return <Text>{call.date}</Text>
}
