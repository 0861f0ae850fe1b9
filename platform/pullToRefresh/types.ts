import type { ComponentType, ReactNode } from 'react'

export interface RefreshControlProps {
  refreshing: boolean
  onRefresh: () => void
  /** False: a pull does nothing. */
  enabled?: boolean
  /** How far below the upper edge the spinner appears: the height of a header that lies there. */
  progressViewOffset?: number
  color: string
  /** Names the button that stands in for the pull where there is only a mouse. */
  label: string
}

/** Goes into the property `refreshControl` of a list or scroll view. */
export type RefreshControl = ComponentType<RefreshControlProps>

/** What the scroll view adds. */
export interface AddedProps {
  children?: ReactNode
}
