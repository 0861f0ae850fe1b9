/*
 * Lays out a row's text lines and keeps them clear of the icons at its right end.
 * UniversalRowTexts turns the width of those icons into a right padding for each line and leaves
 * out lines without text. MainLine and SmallLine each put a right text beside the left one, capped
 * in width and grown with the user's font scale. Wrapping is left to flexbox: the basis of the
 * main text decides whether its neighbour stays on the line or goes below.
 */
import { StyleSheet, Text, View, type FlexStyle } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import { GrayRectangle } from '../surfaces/GrayRectangle'
import { HighlightedText } from '../texts/HighlightedText'
import { useScreenSize } from '../useScreenSize'
import { makeRowStyles, staysWhole } from './rowStyles'
import type { RowExtra, RowTextProps } from './universalRowProps'

/**
 * The widest a right text gets at normal font scale, unless the row passes a width of its own.
 */
const RIGHT_TEXT_WIDTH = 70

interface LineProps extends RowTextProps {
  /**
   * Room for the icons, in the same units as `iconRoom`. Each line applies it once, either to its
   * container or to its text.
   */
  paddingRight: number
}

/** All lines of a row; `iconRoom` is what the icons at its right end take. */
export function UniversalRowTexts({ iconRoom, ...texts }: RowTextProps & { iconRoom: number }) {
  const { leftSmallText, rightSmallText, extra } = texts
  // A left text alone stays at least 40 from the end: with no icons the padding is 40, with icons
  // of 65 it is 65.
  const besideIcons = Math.max(40, iconRoom)
  // Own content on the right gets 30 when there are no icons. A small line with a right text uses
  // `iconRoom` as it is, so that text can reach the very end. A `paddingRight` of 0 in `extra` is
  // kept, since `??` replaces just null and undefined.
  return (
    <>
      <MainLine {...texts} paddingRight={texts.rightContent ? iconRoom || 30 : iconRoom} />
      {leftSmallText ? <SmallLine {...texts} paddingRight={rightSmallText ? iconRoom : besideIcons} /> : null}
      {extra?.text ? <Note {...extra} paddingRight={extra.paddingRight ?? besideIcons} /> : null}
      {extra?.grayRectangleText ? <GrayRectangle>{extra.grayRectangleText}</GrayRectangle> : null}
    </>
  )
}

function MainLine({ leftText, rightText, rightContent, paddingRight, ...row }: LineProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  // Order matters: the news size and line height override the common text style, and bold comes
  // last so that it wins over the news weight.
  const font = [rowStyles.text, row.isNews && styles.newsText, row.boldText && rowStyles.bold]
  const place = row.isNews ? styles.newsMain : styles.main

  // A number such as "+7 900" gets the `whole` basis, so a right text that doesn't fit goes below
  // it and the number isn't squeezed. A name like "Anna" gets it only at an enlarged font scale.
  // Without `isPhone` the usual basis stays.
  return (
    <View style={[styles.mainLine, { paddingRight }]}>
      {typeof leftText === 'string' ? (
        <HighlightedText
          text={leftText.trim()}
          search={row.searchValue}
          isPhone={row.isPhone}
          style={font}
          place={row.isPhone && staysWhole(leftText, fontScale > 1) ? [place, styles.whole] : place}
          {...row.leftTextLineSettings}
        />
      ) : (
        <View style={[styles.main, styles.element]}>{leftText}</View>
      )}
      {rightContent ? (
        <View style={{ width: row.rightContentWidth }}>{rightContent}</View>
      ) : rightText ? (
        <RightText {...row} rightText={rightText} />
      ) : null}
    </View>
  )
}

function RightText({ rightText, rightTextWidth, iconFrontRightText, boldText }: RowTextProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  // At a font scale of 1.5 the usual 70 becomes 105. A width of 0 falls back to 70 as well.
  const maxWidth = (rightTextWidth || RIGHT_TEXT_WIDTH) * fontScale
  const text = (
    <Text
      numberOfLines={fontScale > 1 ? 2 : 1}
      style={[rowStyles.text, styles.rightText, boldText && rowStyles.bold, { maxWidth }]}
    >
      {rightText}
    </Text>
  )
  if (!iconFrontRightText) return text

  return (
    <View style={styles.rightBlock}>
      <IconBLK size={30} {...iconFrontRightText} style={styles.iconBeforeText} />
      {text}
    </View>
  )
}

function SmallLine({ leftSmallText, rightSmallText, rightTextWidth, paddingRight, ...row }: LineProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  // Outgoing wins if both flags are set. The value is also the middle part of the icon's name, as
  // in "call_arrow_left_ios", so these words must match the icon set.
  const arrow = (row.withArrowOut && 'left') || (row.withArrowIn && 'right')
  const text = (
    <HighlightedText
      text={leftSmallText?.trim() ?? ''}
      search={row.smallSearch ? row.searchValue : undefined}
      style={[rowStyles.smallText, row.isNews && styles.newsSmallText, row.leftSmallTextStyle]}
      place={arrow || rightSmallText ? styles.main : { marginRight: paddingRight }}
    />
  )
  // Alone, the text carries the icon room as its own margin; otherwise the container below has it
  // as padding. The `place` above tests the same condition, and the two must agree, or the room
  // would be taken twice or not at all.
  if (!arrow && !rightSmallText) return text

  return (
    <View style={[styles.smallLine, { paddingRight }]}>
      {arrow && (
        <IconBLK
          name={`call_arrow_${arrow}_${isIos ? 'ios' : 'android'}`}
          size={15}
          color={styles.arrow.color}
          style={styles.arrow}
        />
      )}
      {text}
      {rightSmallText ? (
        <Text
          style={[
            rowStyles.smallText,
            styles.rightSmallText,
            { maxWidth: (rightTextWidth || RIGHT_TEXT_WIDTH) * fontScale },
          ]}
        >
          {rightSmallText}
        </Text>
      ) : null}
    </View>
  )
}

/**
 * Text under the lines above, with an optional dot before it. The text fills the rest of the line
 * through `main`, without which `alignToRight` would have no width to align within.
 */
function Note({ text, isError, alignToRight, paddingTop = 15, paddingRight }: RowExtra) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  return (
    <View style={[styles.smallLine, { paddingTop, paddingRight }]}>
      {isError && <View style={styles.errorDot} />}
      <Text style={[rowStyles.smallText, styles.main, alignToRight && styles.toRight]}>{text?.trim()}</Text>
    </View>
  )
}

/**
 * Flexbox breaks lines by the basis, not the final width. In a line of 300 with a right text of
 * 70, 80 + 10 + 70 fits, so both stay together and the main text grows to 220. With `whole` the
 * basis is the text's own width: one of 260 sends the right text below.
 */
const main: FlexStyle = { flexGrow: 1, flexShrink: 1, flexBasis: 80, maxWidth: '100%' }

/**
 * `marginLeft: 'auto'` keeps right texts at the end even after they have wrapped. The icon before
 * a right text is 30 high, and its margins of -4 bring it down to the line height of 22, so it
 * doesn't stretch the row.
 */
const makeStyles = ({ constants, UniversalRow: theme }: Theme) =>
  StyleSheet.create({
    // With big texts the right one goes below the main one when both don't fit.
    mainLine: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
    main,
    whole: { flexBasis: 'auto' },
    newsMain: { ...main, marginBottom: 10 },
    element: { flexDirection: 'row', justifyContent: theme.justifyContent },
    newsText: { ...theme.bigLeftTextWeight, fontSize: theme.bigTextSize, lineHeight: 28 },
    rightBlock: { flexDirection: 'row', alignItems: 'center', marginLeft: 'auto' },
    rightText: { ...constants.fontNormal, flexGrow: 0, marginLeft: 'auto', textAlign: 'right' },
    iconBeforeText: { marginVertical: -4 },

    smallLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
    arrow: { marginRight: 5, color: theme.smallTextColor },
    newsSmallText: { color: theme.bigSmallTextColor, fontSize: theme.bigSmallTextSize, lineHeight: 22 },
    rightSmallText: { flexShrink: 0, marginLeft: 'auto', paddingLeft: 10, textAlign: 'right' },
    toRight: { textAlign: 'right' },
    errorDot: { width: 12, height: 12, marginRight: 6, borderRadius: 6, backgroundColor: theme.backgroundColorError },
  })
