import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter, type SceneKey } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from '../icons/icons'
import { NavButton } from './NavButton'

const back: Icon = { name: 'back' }

interface LeftBackButtonProps {
  /** Shown in place of the arrow. */
  title?: string
  titleColor?: string
  icon?: Icon
  /** Goes to this scene instead of one back. */
  action?: SceneKey
  /** Takes the place of going back. */
  onPress?: () => void
  /** Called first on every press, for instance to report it. */
  cancelLog?: () => void
  /** What the reports call this screen, where that isn't the key of its scene. */
  reportedAs?: string
  disabled?: boolean
  testID?: string
  accessibilityLabel?: string
}

export function LeftBackButton({
  title,
  titleColor,
  icon,
  action,
  onPress,
  cancelLog,
  reportedAs,
  disabled,
  testID = 'back',
  accessibilityLabel,
}: LeftBackButtonProps) {
  const { LeftBackButton: theme } = useTheme()
  const texts = useTexts()
  const scene = useScene()

  function press() {
    cancelLog?.()
    if (reportedAs || !onPress) analyticsEvent('back', 'screen', reportedAs ?? SceneRouter.currentScene)
    if (onPress) onPress()
    else if (!action) scene.close()
    else if (action !== SceneRouter.currentScene) SceneRouter.jump(action)
  }

  const button = { left: true, disabled, testID, onPress: press }
  if (title) {
    const textColor = disabled ? theme.iconColorDisabled : (titleColor ?? theme.iconColorActive)
    return <NavButton {...button} title={title} textColor={textColor} accessibilityLabel={accessibilityLabel} />
  }
  return (
    <NavButton
      {...button}
      icon={icon?.name ? icon : back}
      accessibilityLabel={accessibilityLabel ?? texts.SPOKEN_BACK}
    />
  )
}
