import type { ComponentProps } from 'react'
import type { IconBLK } from './IconBLK'

/** How callers name an icon to a control, which draws it. */
export type Icon = Omit<ComponentProps<typeof IconBLK>, 'style'>

const ICON_SIZE = 30

function iconSize(icon: Icon | Icon[]) {
  const size = Array.isArray(icon) ? ICON_SIZE : (icon.size ?? ICON_SIZE)
  return typeof size === 'number' ? { width: size, height: size } : size
}

export const iconWidth = (icon: Icon | Icon[]) => iconSize(icon).width
export const iconHeight = (icon: Icon | Icon[]) => iconSize(icon).height

/** Marks the number that a number is linked to. */
export const linkedIcon: Icon = { name: 'linked', size: { width: 12, height: 16 } }
