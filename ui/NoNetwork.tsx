import { useEffect } from 'react'
import { logContentView } from '@/core/analytics/crashLog'
import { useTexts } from '@/texts/useTexts'
import { NoContentScreen } from './NoContentScreen'

interface ReloadProps {
  reload?: () => void
}

/** The device is offline. */
export function NoNetwork({ reload }: ReloadProps) {
  const texts = useTexts()
  useEffect(() => logContentView('No network'), [])

  return (
    <NoContentScreen
      withScrollView
      icon={{ name: 'internet', addition: 'error' }}
      pageTitle={texts.NO_NETWORK_TITLE}
      mainText={texts.NO_NETWORK_TEXT}
      button={{ title: texts.NO_NETWORK_BTN, onPress: reload, testID: 'reload' }}
    />
  )
}

/** The exchange doesn't answer. */
export function NoConnection({ reload }: ReloadProps) {
  const texts = useTexts()
  useEffect(() => logContentView('NoServerConnection'), [])

  return (
    <NoContentScreen
      withScrollView
      icon={{ name: 'server', addition: 'error' }}
      pageTitle={texts.NO_SERVER_TITLE}
      mainText={texts.NO_SERVER_TEXT}
      button={{ title: texts.NO_NETWORK_BTN, onPress: reload, testID: 'reload' }}
    />
  )
}
