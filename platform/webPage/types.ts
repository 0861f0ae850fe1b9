import type { ComponentType } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'

export interface WebPageProps {
  /** An address of the web; anything else shows an empty page. */
  url: string
  /** Hears what scripts of the page's own origin send, never those of other pages inside it. */
  onMessage?: (message: string) => void
  /** Runs in the page once it has loaded. Browsers let nobody do that to a page of another origin. */
  script?: string
  style?: StyleProp<ViewStyle>
}

/** A page of the web inside the app. */
export type WebPage = ComponentType<WebPageProps>
