import { useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import type { Icon } from '@/ui/icons/icons'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { Page } from '@/ui/pages/Page'

export interface PermissionsSettingsProps {
  titleText?: string
  text?: string
  /** "Go to settings" unless given. */
  buttonText?: string
  /** Called before the page closes. */
  onPress?: () => void
  /** A red cross unless given. */
  icon?: Icon
}

/** Tells that the device has been told for good not to allow something, and leads to where that can be changed. */
export function PermissionsSettings({
  titleText = '',
  text = '',
  buttonText,
  onPress,
  icon,
}: PermissionsSettingsProps) {
  const texts = useTexts()
  const scene = useScene()

  function press() {
    onPress?.()
    scene.close()
  }
  return (
    <Page title={texts.PERMISSIONS_DENY_TITLE} hasTabBar>
      <NoContentScreen
        icon={icon && { color: 'ERROR', ...icon }}
        pageTitle={titleText}
        mainText={text}
        button={{ title: buttonText ?? texts.PERMISSIONS_OPEN_SETTINGS, onPress: press }}
      />
    </Page>
  )
}
