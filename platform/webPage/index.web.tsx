import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { readPageAddress } from './address'
import type { WebPage as WebPageType } from './types'

export const WebPage: WebPageType = ({ url, onMessage, style }) => {
  const frame = useRef<HTMLIFrameElement>(null)
  const page = readPageAddress(url)
  const origin = page?.origin

  useEffect(() => {
    const hear = (event: MessageEvent<unknown>) => {
      const isOwn = event.source === frame.current?.contentWindow && event.origin === origin
      if (isOwn && typeof event.data === 'string') onMessage?.(event.data)
    }
    addEventListener('message', hear)
    return () => removeEventListener('message', hear)
  }, [origin, onMessage])

  if (!page) return null
  return (
    <View style={style}>
      <iframe ref={frame} src={page.url} title={page.origin} sandbox={ALLOWED} style={FRAME} />
    </View>
  )
}

const ALLOWED = 'allow-scripts allow-forms allow-same-origin allow-popups'
/** Pages without a ground of their own reckon with a white one. */
const FRAME = { border: 0, width: '100%', height: '100%', backgroundColor: 'white' }
