import { useTheme } from '@/theme/useTheme'
import { IconWithAddition } from '../icons/IconWithAddition'
import type { PopupInfo } from './types'

/** The big icon of a message. The cross always means an error. */
export function PopupIcon({ addition, ...icon }: NonNullable<PopupInfo['icon']>) {
  const { colors, CustomErrorAlert } = useTheme()
  const color = icon.name === 'cross_big' ? CustomErrorAlert.errorColor : icon.color
  return <IconWithAddition mainIcon={{ ...icon, color }} addition={addition} rimColor={colors.BACKGROUND_POPUP} />
}
