/*
 * Draws a row of up to three text lines: a main one, a wrapping line of small texts with icons,
 * and a last small one, with an optional icon at each end. The middle entries are brought to one
 * shape and rid of blanks first, so the spoken label and the visible line are built from the same
 * list. The text column keeps room for the end icons by its own padding, since they are placed
 * separately after it. Searching marks the main and middle texts, but the last line only with
 * `smallSearch`.
 */
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { createSingleClick } from '../buttons/useSingleClick'
import { IconBLK } from '../icons/IconBLK'
import { iconWidth, type Icon } from '../icons/icons'
import { HighlightedText } from '../texts/HighlightedText'
import { RowFrame, type RowProps } from './RowFrame'
import { SlotIcon } from './RowIcon'
import { makeRowStyles } from './rowStyles'
import type { RowTextProps } from './universalRowProps'

/**
 * Added to an icon's width to get the padding beside it: an icon 30 wide keeps the texts 40 away.
 */
const ICON_GAP = 10

/**
 * Made once for the module, so the rows drawn here share it and its identity stays the same from
 * render to render.
 */
const { singleClick } = createSingleClick()

type MiddleText = string | { text?: string | null; icon?: Icon } | null | undefined

type SharedTexts = Pick<
  RowTextProps,
  'leftText' | 'leftTextLineSettings' | 'boldText' | 'leftSmallText' | 'searchValue' | 'isPhone' | 'smallSearch'
>

interface UniversalRowPhoneProps extends RowProps, SharedTexts {
  /** Several texts in one line, each behind its icon. An entry without a text is left out. */
  leftMiddleText?: MiddleText[]
  leftIcon?: Icon
  rightIcon?: Icon | Icon[]
  /** Pressing it shows no highlight. */
  disabledTouch?: boolean
}

/** The row of telephone numbers and SIM cards. */
export function UniversalRowPhone(props: UniversalRowPhoneProps) {
  const { leftText, leftMiddleText = [], leftSmallText, leftIcon, rightIcon, searchValue } = props
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)

  // The filter has to come after `toEntry`, which trims: a text of spaces is empty by then and
  // drops out along with its icon.
  const entries = leftMiddleText.map(toEntry).filter(entry => entry.text)
  const edge = props.disableWhiteSpace && rowStyles.fromEdge
  // The parts for a screen reader: "Anna", one entry "SIM 1" and no small text give "Anna, SIM 1".
  // An element as `leftText` can't be read this way, so the label is then left undefined unless
  // the caller passes one.
  const texts = [leftText, ...entries.map(entry => entry.text), leftSmallText].filter(Boolean).join(', ')
  const room = {
    paddingLeft: leftIcon ? iconWidth(leftIcon) + ICON_GAP : 0,
    paddingRight: rightIcon ? iconWidth(rightIcon) + ICON_GAP : 0,
  }

  // The props are spread first, so the click handler, label and touch effect set after them win
  // over what the caller passed under the same names.
  return (
    <RowFrame
      {...props}
      singleClick={singleClick}
      accessibilityLabel={props.accessibilityLabel ?? (typeof leftText === 'object' ? undefined : texts)}
      withoutTouchEffect={props.disabledTouch}
    >
      <View style={room}>
        {typeof leftText === 'string' ? (
          <HighlightedText
            text={leftText.trim()}
            search={searchValue}
            isPhone={props.isPhone}
            numberOfLines={1}
            {...props.leftTextLineSettings}
            style={[rowStyles.text, props.boldText && rowStyles.bold]}
          />
        ) : (
          leftText
        )}
        {entries.length > 0 && (
          <View style={styles.middle}>
            {entries.map(({ text, icon }, index) => (
              <View key={index} style={styles.entry}>
                {icon && <IconBLK size={30} {...icon} />}
                <HighlightedText text={text} search={searchValue} style={[rowStyles.smallText, styles.middleText]} />
              </View>
            ))}
          </View>
        )}
        {leftSmallText ? (
          <HighlightedText
            text={leftSmallText.trim()}
            search={props.smallSearch ? searchValue : undefined}
            isPhone={props.isPhone}
            style={rowStyles.smallText}
          />
        ) : null}
      </View>
      {leftIcon && <SlotIcon icon={leftIcon} side="leftSlot" style={edge} />}
      {rightIcon && <SlotIcon icon={rightIcon} side="rightSlot" style={edge} />}
    </RowFrame>
  )
}

function toEntry(entry: MiddleText) {
  // A null or undefined entry becomes an empty object, so taking it apart can't throw.
  const { text, icon } = typeof entry === 'string' ? { text: entry } : (entry ?? {})
  return { text: text?.trim() ?? '', icon }
}

const makeStyles = ({ UniversalRow: theme }: Theme) =>
  StyleSheet.create({
    middle: { flexDirection: 'row', flexWrap: 'wrap' },
    entry: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: 3, marginRight: 3, paddingVertical: 1 },
    middleText: { color: theme.middleTextColor, fontSize: theme.middleTextSize },
  })
