import type { ReactElement } from 'react'
import type { TextStyle } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import type { AdditionIcon } from '@/core/config/constants'
import type { SceneKey } from '@/core/router'
import type { Icon } from '../icons/icons'
import type { PopupEvents } from '../rows/choices'
import type { UniversalRowProps } from '../rows/universalRowProps'

// Messages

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
  /** Colours the button; in the iOS look that of the first action is also the style of its words. */
  style?: TextStyle
  titleStyle?: TextStyle
  /** For what can't be undone. */
  red?: boolean
  /** The popup stays open when the button is pressed: `method` closes it. */
  automaticallyClose?: boolean
  /** Stays open without a connection too. */
  dontCheckInternet?: boolean
}

export interface PopupProps extends PopupEvents {
  firstAction?: PopupAction
  secondAction?: PopupAction | null
  /** Only in the iOS look. */
  thirdAction?: PopupAction | null
  cancelText?: string
  /** Only in the iOS look. */
  disableCancel?: boolean
  onCancel?: () => void
  onOutsideClick?: () => void
}

export interface WaitingPopupProps {
  /** "Please wait, saving in progress" unless given. */
  text?: string
  onOpen?: () => void
  /** Adds a button that calls it and closes the popup. */
  onCancel?: () => void
  /** Without the entrance, in the Android look. */
  withoutOpacity?: boolean
}

export interface PromotionProps {
  imageSrc?: string
  title?: string
  text?: string
}

export interface BlackBoxProps {
  text: string
  /** Only in the iOS look, like its badge. */
  iconName?: IconName
  addition?: AdditionIcon
  /** Keeps clear of the tab bar. */
  isTabBar?: boolean
  /** Where the user is brought when the notice ends by itself, in place of `closeAction`. */
  currentScene?: SceneKey
  /** Called once when the notice has gone. */
  closeAction?: () => void
}

// Choices

export interface PopupLeftIconItem {
  text: string
  icon?: IconName
  iconColor?: string
  /** For what can't be undone. */
  red?: boolean
  method: () => void
  /** The menu stays open when the row is pressed: `method` closes it. */
  automaticallyClose?: boolean
}

export interface PopupLeftIconProps extends PopupEvents {
  data: readonly PopupLeftIconItem[]
  /** `rightIcon` draws the icons behind the texts. */
  options?: { title?: string; subtitle?: string; rightIcon?: boolean }
  onCancel?: () => void
  /** Of the entrance in the Android look, in milliseconds. */
  speed?: number
}

export interface IosDropDownProps {
  /** The pressed row, drawn again at its place. */
  mainRow: UniversalRowProps
  /** Where the row begins on the screen. */
  paddingY: number
  menu?: readonly PopupLeftIconItem[]
}
