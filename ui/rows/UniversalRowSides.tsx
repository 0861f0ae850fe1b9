/*
 * Draws what surrounds a row's texts, split by who handles the touch. LeftSide and RightSide show
 * icons that leave presses to the row, while Buttons lays elements with their own presses over it.
 * RightSide and Buttons put the same question about the right icon, whether it has an `onPress`
 * and `isTouchText` is set, so the icon is drawn by one of them and not by both. All three shift
 * their slots through findEdge, which makes up for missing free space and, in the iOS look, for a
 * changed top padding.
 */
import { Pressable, StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import { RoundImage } from '../icons/RoundImage'
import { RowIcon, SlotIcon } from './RowIcon'
import { makeRowStyles, PADDING_TOP, useIconSlots, WHITE_SPACE } from './rowStyles'
import type { UniversalRowProps } from './universalRowProps'

/**
 * Half of it, 19, is also the negative margin that centres the picture outside the iOS look, so
 * both follow this number.
 */
const PICTURE_SIZE = 38
/** Of the small signs over a row's texts. */
const MARK_SIZE = 16

type RowStyles = ReturnType<typeof makeRowStyles>

/** What stands before a row's texts. */
export function LeftSide({ leftIcon, leftImageUrl, leftText, isStatusOn, ...row }: UniversalRowProps) {
  const rowStyles = useStyles(makeRowStyles)
  const { leftSlot } = useIconSlots()
  const styles = useStyles(makeStyles)
  // `row` still holds `disableWhiteSpace` and `paddingTopBottom`, the two props findEdge reads;
  // taking either out in the parameters above would lose the shift.
  const edge = findEdge(row, rowStyles)

  // An icon takes precedence over a picture, and the status dot is drawn inside the icon's slot,
  // so a row with just a picture shows no dot.
  return (
    <>
      {leftIcon && (
        <SlotIcon icon={leftIcon} side="leftSlot" style={edge}>
          {isStatusOn && <View style={styles.statusDot} />}
        </SlotIcon>
      )}
      {leftImageUrl && !leftIcon ? (
        <View style={[leftSlot, styles.picture, edge]}>
          <RoundImage
            src={leftImageUrl}
            size={PICTURE_SIZE}
            name={typeof leftText === 'string' ? leftText : undefined}
            indicator={row.indicator}
          />
        </View>
      ) : null}
      {row.bookmark && <Bookmark isAtEdge={row.disableWhiteSpace} />}
      {row.hasNote && <NoteMark />}
    </>
  )
}

/** Marks a favourite. */
export function Bookmark({ isAtEdge }: { isAtEdge?: boolean }) {
  const { bookmark, bookmarkAtEdge } = useStyles(makeStyles)
  // The second place is the first moved by the free space of 5 in both directions: top -8 becomes
  // -3, left 47 becomes 52. It has no colour, which is why the colour is read from `bookmark` in
  // either case.
  const place = isAtEdge ? bookmarkAtEdge : bookmark
  return <IconBLK name="bookmark_selected" size={MARK_SIZE} color={bookmark.color} style={place} />
}

/** Marks a call with a note, beside the place of the bookmark. */
export function NoteMark() {
  const { note } = useStyles(makeStyles)
  return <IconBLK name="comment" size={MARK_SIZE} color={note.color} style={note} />
}

/** What stands behind a row's texts. */
export function RightSide(row: UniversalRowProps) {
  const { rightIcon, isNews, touchButton } = row
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const edge = findEdge(row, rowStyles)
  // The hooks stand before this return, because React needs them called in the same order on each
  // render.
  if (!rightIcon || isTouchable(row)) return null

  // An icon that needs no shift gets `false` as its style in place of a new array of empty values.
  const isUsual = !isNews && !touchButton && !edge
  // Later entries win: with a touch button, `besideButton` sets a larger `right`, which moves the
  // icon inwards past that button.
  const place = [edge, isNews && styles.newsIcon, touchButton && rowStyles.besideButton]
  return <SlotIcon icon={rightIcon} side="rightSlot" style={!isUsual && place} />
}

/** Moves what lies over a row to where the content is; most rows need none. */
function findEdge({ disableWhiteSpace, paddingTopBottom }: UniversalRowProps, { fromEdge }: RowStyles) {
  // Outside the iOS look the slots are centred by a negative `marginTop`, so a top margin from
  // here would replace it and push the icon down. A padding of 0 counts as not set.
  if (!isIos || !paddingTopBottom) return disableWhiteSpace && fromEdge

  // The shift is the difference from the usual padding of 14: a padding of 20 gives 6, or 11
  // without white space. The 5 is added here because this margin replaces the one in `fromEdge`.
  const marginTop = paddingTopBottom - PADDING_TOP + (disableWhiteSpace ? WHITE_SPACE : 0)
  return [disableWhiteSpace && fromEdge, { marginTop }]
}

/**
 * The check for undefined must come before `in`, which throws on it. An array of icons has no
 * `onPress` and so doesn't count.
 */
const isTouchable = ({ rightIcon, isTouchText }: UniversalRowProps) =>
  isTouchText && rightIcon !== undefined && 'onPress' in rightIcon

/**
 * True in the cases where Buttons has something to draw; a null `rightContentTouch` counts as
 * nothing.
 */
export const hasButtons = (row: UniversalRowProps) =>
  isTouchable(row) || Boolean(row.touchButton ?? row.rightContentTouch)

/** What lies over a row and is pressed by itself. */
export function Buttons({ rightIcon, isTouchText, touchButton, rightContentTouch, ...row }: UniversalRowProps) {
  const rowStyles = useStyles(makeRowStyles)
  const { rightSlot } = useIconSlots()
  const styles = useStyles(makeStyles)
  // Here the free space is part of what they lie over.
  const edge = findEdge({ ...row, disableWhiteSpace: true }, rowStyles)
  // `touchable` has to follow `rightSlot`, whose `pointerEvents: 'none'` would otherwise let
  // presses through to the row.
  const place = [rightSlot, edge, styles.touchable]

  return (
    <>
      {rightIcon && isTouchText && 'onPress' in rightIcon && (
        <Pressable
          role="button"
          aria-label={rightIcon.accessibilityLabel}
          testID={rightIcon.testID}
          onPress={rightIcon.onPress}
          style={[place, row.isNews && styles.newsIcon, touchButton && rowStyles.besideButton]}
        >
          <RowIcon icon={rightIcon} />
        </Pressable>
      )}
      {touchButton && (
        <View style={place}>
          <Pressable
            role="button"
            aria-label={touchButton.accessibilityLabel}
            testID={touchButton.testID}
            onPress={touchButton.method}
            style={({ pressed }) => [styles.button, (pressed || row.selectedButton) && rowStyles.lit]}
          >
            <IconBLK size={30} {...touchButton} />
          </Pressable>
        </View>
      )}
      {rightContentTouch ? <View style={styles.contentTouch}>{rightContentTouch}</View> : null}
    </>
  )
}

/**
 * The note starts at 47 + 16 = 63, right where the bookmark ends, so both fit side by side. On iOS
 * the picture's `top` of 14 replaces that of the slot.
 */
const makeStyles = ({ Bookmark: theme, UniversalRow }: Theme) =>
  StyleSheet.create({
    picture: isIos ? { top: 14 } : { marginTop: -PICTURE_SIZE / 2 },
    statusDot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 7,
      height: 7,
      borderRadius: 3.5,
      backgroundColor: UniversalRow.statusColor,
    },
    bookmark: { position: 'absolute', top: -8, left: 47, color: theme.colorOn },
    note: { position: 'absolute', top: -2, left: 47 + MARK_SIZE, color: UniversalRow.smallTextColor },
    bookmarkAtEdge: { position: 'absolute', top: -3, left: 52 },

    newsIcon: { top: isIos ? '35%' : '45%' },
    touchable: { pointerEvents: 'auto' },
    button: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
    contentTouch: { position: 'absolute', top: 10, right: 10, width: '30%', height: 30 },
  })
