import type { ReactElement } from 'react'
import type { StyleProp, TextProps, TextStyle } from 'react-native'
import type { PressPlace } from '@/platform/press/types'
import type { Icon } from '../icons/icons'
import type { RoundImageProps } from '../icons/RoundImage'
import type { RowProps } from './RowFrame'

/** A missing text leaves its line out. */
type RowText = string | null

export interface RowTextProps {
  /** The main line. */
  leftText?: RowText | ReactElement
  leftTextLineSettings?: Pick<TextProps, 'numberOfLines' | 'ellipsizeMode'>
  boldText?: boolean
  /** The second line. */
  leftSmallText?: RowText
  leftSmallTextStyle?: StyleProp<TextStyle>
  /** The arrow of an incoming or an outgoing call before the second line. */
  withArrowIn?: boolean
  withArrowOut?: boolean
  /** Marks what matches in the main line, with `smallSearch` in the second one too. */
  searchValue?: string
  /** A search that begins with "8" also finds a number that begins with "+7". */
  isPhone?: boolean
  smallSearch?: boolean
  rightText?: RowText | number
  rightSmallText?: RowText
  /** As wide as the right texts get. */
  rightTextWidth?: number
  iconFrontRightText?: Icon
  /** Takes the place of the right text. */
  rightContent?: ReactElement | null
  rightContentWidth?: number
  extra?: RowExtra
  /** The bigger texts of the news. */
  isNews?: boolean
}

export interface RowExtra {
  /** A note under the texts, with `isError` behind a red dot. */
  text?: RowText
  isError?: boolean
  paddingTop?: number
  paddingRight?: number
  alignToRight?: boolean
  /** A grey tag. */
  grayRectangleText?: RowText
}

type IconButton = Icon & { accessibilityLabel: string; testID?: string }

export interface RowSideProps {
  /** Several icons are drawn over each other. */
  leftIcon?: Icon | Icon[]
  /** A dot at the corner of the left icon. */
  isStatusOn?: boolean
  /** A round picture, when there is no left icon. */
  leftImageUrl?: RowText
  /** Indents the texts as if there were a picture. */
  leftImageSpacer?: boolean
  indicator?: RoundImageProps['indicator']
  /** Its own `onPress` works with `isTouchText`; without, the whole row is one button. */
  rightIcon?: Icon | Icon[] | (IconButton & { onPress: () => void })
  /** A round button beside the row's own action. */
  touchButton?: IconButton & { method: () => void }
  selectedButton?: boolean
  /** Lies over the right part of the row and takes its own touches. */
  rightContentTouch?: ReactElement | null
  bookmark?: boolean
  hasNote?: boolean
}

export interface UniversalRowProps extends RowTextProps, RowSideProps, RowProps {
  onPressIn?: () => void
  onPressOut?: () => void
  onLongPress?: (place: PressPlace) => void
  /** The texts or the right icon hold buttons of their own. */
  isTouchText?: boolean
  withoutTouchEffect?: boolean
  /** Highlighted; `withAnimation` when the screen shows that in its own way. */
  selected?: boolean
  withAnimation?: boolean
  selectedDropDown?: boolean
  paddingTopBottom?: number
}
