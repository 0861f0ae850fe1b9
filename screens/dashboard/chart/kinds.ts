import type { IconName } from '@/assets/icon_sets/names'
import type { TextKey } from '@/texts/keys'
import type { Theme } from '@/theme/types'
import type { Kind } from './plan'

interface KindInfo {
  icon: IconName
  caption: TextKey
  /** In place of the caption when there are none. */
  none: TextKey
}

export const kinds: Record<Kind, KindInfo> = {
  in: { icon: 'call_type_incoming', caption: 'DASHBOARD_INCOMING', none: 'DASHBOARD_INCOMING_NO' },
  out: { icon: 'call_type_outgoing', caption: 'DASHBOARD_OUTGOING', none: 'DASHBOARD_OUTGOING_NO' },
  missed: { icon: 'call_type_missed', caption: 'DASHBOARD_MISSING', none: 'DASHBOARD_MISSING_NO' },
}

export const colorsOfKinds = ({ CircularChart: theme }: Theme): Record<Kind, string> => ({
  in: theme.incomingColor,
  out: theme.outgoingColor,
  missed: theme.missedColor,
})
