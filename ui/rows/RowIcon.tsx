import type { ReactNode } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'
import { isIos } from '@/platform/look'
import { IconBLK } from '../icons/IconBLK'
import { iconHeight, type Icon } from '../icons/icons'
import { SerialIcons } from '../icons/SerialIcons'
import { SLOT_HEIGHT, useIconSlots } from './rowStyles'

interface RowIconProps {
  icon: Icon | Icon[]
  style?: StyleProp<ViewStyle>
}

/** An icon, or several that are drawn over each other. */
export const RowIcon = ({ icon, style }: RowIconProps) =>
  Array.isArray(icon) ? <SerialIcons icons={icon} size={30} style={style} /> : <IconBLK {...icon} style={style} />

interface SlotIconProps extends RowIconProps {
  side: 'leftSlot' | 'rightSlot'
  /** Drawn under the icon. */
  children?: ReactNode
}

/** An icon that lies over one end of a row. */
export function SlotIcon({ icon, side, style, children }: SlotIconProps) {
  const slots = useIconSlots()
  const height = iconHeight(icon)
  // One style, if it will do: an icon is drawn again when its styles are another list.
  const isUsual = !style && (isIos || height === SLOT_HEIGHT)
  const place = isUsual ? slots[side] : [slots[side], !isIos && centre(height), style]
  if (!children) return <RowIcon icon={icon} style={place} />

  return (
    <View style={place}>
      {children}
      <RowIcon icon={icon} />
    </View>
  )
}

const centre = (height: number): ViewStyle => ({ marginTop: -height / 2 })
