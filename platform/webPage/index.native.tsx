import { WebView } from 'react-native-webview'
import { openLink } from '../links'
import { readPageAddress } from './address'
import type { WebPage as WebPageType } from './types'

export const WebPage: WebPageType = ({ url, onMessage, script, style }) => {
  const page = readPageAddress(url)
  if (!page) return null

  return (
    <WebView
      testID="web_page"
      source={{ uri: page.url }}
      originWhitelist={ASKS_US}
      onShouldStartLoadWithRequest={staysInside}
      setSupportMultipleWindows={false} // Android asks nobody about the address of a new window
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => {
        if (readPageAddress(nativeEvent.url)?.origin === page.origin) onMessage?.(nativeEvent.data)
      }}
      style={style}
    />
  )
}

/** Without it the library hands whatever isn't a page of the web to the system, which may start any app. */
const ASKS_US = ['*']

function staysInside({ url }: { url: string }) {
  if (readPageAddress(url) || url.startsWith('about:')) return true
  void openLink(url)
  return false
}
