import { WebView } from 'react-native-webview'
import { readPageAddress } from './address'
import type { WebPage as WebPageType } from './types'

export const WebPage: WebPageType = ({ url, onMessage, script, style }) => {
  const page = readPageAddress(url)
  if (!page) return null

  return (
    <WebView
      testID="web_page"
      source={{ uri: page.url }}
      injectedJavaScript={script}
      onMessage={({ nativeEvent }) => {
        if (readPageAddress(nativeEvent.url)?.origin === page.origin) onMessage?.(nativeEvent.data)
      }}
      style={style}
    />
  )
}
