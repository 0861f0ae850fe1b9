/*
 * Works out how much room icons, picture and side button need, and hands it to the frame, which
 * handles touches, and to the texts, which must keep clear of them. The sides are drawn after the
 * texts, and the spoken label is put together from the row's texts unless the caller gives one.
 */
import { useContext } from 'react'
import { lightTick } from '@/platform/haptics'
import type { PressPlace } from '@/platform/press/types'
import { currentTexts } from '@/texts/table'
import { SingleClickContext } from '../buttons/useSingleClick'
import { iconWidth } from '../icons/icons'
import { RowFrame } from './RowFrame'
import { SIDE_BUTTON } from './rowStyles'
import type { UniversalRowProps } from './universalRowProps'
import { Buttons, hasButtons, LeftSide, RightSide } from './UniversalRowSides'
import { UniversalRowTexts } from './UniversalRowTexts'

const PICTURE_INDENT = 53
const ICON_GAP = 10

/** The list row of nearly every screen. */
export function UniversalRow(props: UniversalRowProps) {
  const { leftIcon, leftImageUrl, rightIcon, touchButton } = props
  const { singleClick } = useContext(SingleClickContext)
  const pictureIndent = leftImageUrl || props.leftImageSpacer ? PICTURE_INDENT : 0
  // An icon takes precedence over a picture: one 30 wide indents the content by 40, while a
  // picture or its spacer indents it by 53.
  const indent = leftIcon ? iconWidth(leftIcon) + ICON_GAP : pictureIndent
  // A right icon 30 wide together with a touch button keeps 30 + 10 + 35 = 75 free.
  const iconRoom = (rightIcon ? iconWidth(rightIcon) + ICON_GAP : 0) + (touchButton ? SIDE_BUTTON : 0)

  // A press held long is never a press, whether or not the row has something for it.
  function longPress(place: PressPlace) {
    if (!props.onLongPress) return
    lightTick()
    props.onLongPress(place)
  }

  return (
    <RowFrame
      {...props}
      singleClick={singleClick}
      onLongPress={longPress}
      accessibilityLabel={props.accessibilityLabel ?? readRow(props)}
      isLit={(props.selected && !props.withAnimation) || props.selectedDropDown}
      indent={indent}
      lineIndent={leftImageUrl ? PICTURE_INDENT : 0}
      buttons={hasButtons(props) && <Buttons {...props} />}
    >
      <UniversalRowTexts {...props} iconRoom={iconRoom} />
      <LeftSide {...props} />
      <RightSide {...props} />
    </RowFrame>
  )
}

function readRow({ leftText, rightText, leftSmallText, rightSmallText, extra, indicator }: UniversalRowProps) {
  // An element can't be joined into a string, so such a row gets no label of its own making.
  if (leftText && typeof leftText !== 'string') return undefined
  const texts = [leftText, rightText, leftSmallText, rightSmallText, extra?.text, extra?.grayRectangleText]
  if (indicator === 'active') texts.push(currentTexts.SPOKEN_CONNECTED)
  return texts.filter(Boolean).join(', ')
}
