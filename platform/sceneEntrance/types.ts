import type { ReactElement } from 'react'
import type { ViewProps } from 'react-native'

/** Where a scene comes from. */
export type Entrance = 'side' | 'bottom' | 'fade' | 'none'

/** A view that fills the app: it comes in when it is first drawn. */
export type EnteringView = (props: ViewProps & { entrance: Entrance }) => ReactElement
