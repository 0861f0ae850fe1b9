import type { TextStyle } from 'react-native'
import type { ReactElement } from 'react'
import type { AdditionIcon } from '@/core/config/constants'
import type { Icon } from '../icons'

/** The block of words at the top of a popup. */
export interface PopupInfo {
  title?: string
  /** "{br}" begins a new paragraph. */
  text?: string
  icon?: Pick<Icon, 'name' | 'color' | 'size'> & { addition?: AdditionIcon }
  image?: string
  /** Drawn in place of the text. */
  content?: ReactElement
}

export interface PopupAction {
  /** For the first action only, which then has no button. */
  info?: PopupInfo
  title?: string
  method?: () => void
  style?: TextStyle
  titleStyle?: TextStyle
  /** The popup stays open when the button is pressed: `method` closes it. */
  automaticallyClose?: boolean
  dontCheckInternet?: boolean
}

export interface PopupProps {
  firstAction?: PopupAction
  secondAction?: PopupAction
  thirdAction?: PopupAction
  cancelText?: string
  disableCancel?: boolean
  onOpen?: () => void
  onClose?: () => void
  onCancel?: () => void
  onOutsideClick?: () => void
}
