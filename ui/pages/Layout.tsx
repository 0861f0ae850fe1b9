/*
 * Gives screens their building blocks: strips that keep room for the status bar and the header,
 * spacers, padded containers and cards. The strips all end in one helper that picks the colour and
 * takes a finished height, so they differ only in how that height adds up. The containers hand the
 * remaining view props on and put the caller's style last, where it wins over the built-in
 * distances. Styles that need the theme come from `makeStyles`, the others from `fixed`.
 */
import { StyleSheet, View, type ViewProps } from 'react-native'
import { isAndroid } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'

/** Where a form's floating button stands, and where it hides while Android's keyboard is open. */
export const bottomBtnOffset = 20
export const kbAndroidBtnOffset = -1000

/** The strip that the system's status bar covers. */
export function StatusBarView(look: StripLook) {
  const { headerPadding } = useScreenSize()
  return <HeaderStrip {...look} height={headerPadding} />
}

/** The same strip where only Android needs one. */
export function StatusBarAndrodSpacer(look: StripLook) {
  return isAndroid ? <StatusBarView {...look} /> : null
}

/**
 * Passed on whole to the strip helper, which settles what happens if both are given.
 */
interface StripLook {
  gray?: boolean
  /** In place of the header's. */
  color?: string
}

interface HeaderSpaceProps {
  gray?: boolean
  addHeight?: number
}

/** Stands where the header lies over the content. */
export function SpaceForMainHeader({ gray, addHeight = 0 }: HeaderSpaceProps) {
  const { headerPadding } = useScreenSize()
  const { MainHeader } = useTheme()
  // The sum has to match what `MainHeader` covers, which is its bar plus the status bar's padding.
  // A bar of 50, a padding of 20 and an `addHeight` of 10 give 80.
  return <HeaderStrip gray={gray} height={MainHeader.height + headerPadding + addHeight} />
}

/**
 * Leaves the status bar's share out: a bar of 50 and an `addHeight` of 10 give 60. This is the
 * height of a `MainHeader` with `withoutTopPadding`, plus the extra.
 */
export function SpaceForMainHeaderWithoutStatus({ gray, addHeight = 0 }: HeaderSpaceProps) {
  const { MainHeader } = useTheme()
  return <HeaderStrip gray={gray} height={MainHeader.height + addHeight} />
}

function HeaderStrip({ gray, color, height }: StripLook & { height: number }) {
  const { MainHeader } = useTheme()
  // The fallback for when no `color` is given; a given one wins even if `gray` is set.
  const usual = gray ? MainHeader.backgroundColorGray : MainHeader.backgroundColor
  return <View style={{ height, backgroundColor: color ?? usual }} />
}

/** The gap between two paragraphs of a popup. */
export function Spacer() {
  const { Popup } = useTheme()
  return <View style={{ height: Popup.textSpacerHeight }} />
}

/** Leaves room under a scrolling screen. */
export function BottomView({ bottom }: { bottom?: number }) {
  // A `bottom` of 0 counts as missing and gives 100 as well.
  return <View style={{ marginBottom: bottom || 100 }} />
}

export function ListFooterView(props: ViewProps) {
  return <View {...props} style={[fixed.listFooter, props.style]} />
}

/** Fills the free space, content in the middle. */
export function MainView(props: ViewProps) {
  return <View {...props} style={[fixed.main, props.style]} />
}

interface PaddingViewProps extends ViewProps {
  paddingTop?: number
  paddingBottom?: number
}

/** Fills the free space between the side paddings, content from the start. */
export function PaddingView({ paddingTop, paddingBottom, style, ...view }: PaddingViewProps) {
  const styles = useStyles(makeStyles)
  // The side paddings are horizontal and the two from the props vertical, so they never compete;
  // one that is missing leaves its side unpadded.
  return <View {...view} style={[fixed.fill, styles.sides, { paddingTop, paddingBottom }, style]} />
}

export function LeftRightPadding(props: ViewProps) {
  const styles = useStyles(makeStyles)
  return <View {...props} style={[styles.sides, props.style]} />
}

/**
 * Pads the top alone, and with `disableContentPadding` not even that; the view fills the free
 * space either way.
 */
export function ScrollViewPadding({ disableContentPadding, ...view }: ViewProps & { disableContentPadding?: boolean }) {
  const styles = useStyles(makeStyles)
  return <View {...view} style={[fixed.fill, !disableContentPadding && styles.top, view.style]} />
}

interface BlockMargins extends ViewProps {
  marginTop?: number
  marginBottom?: number
}

/**
 * The distances apply even when `disableLeftRightPadding` takes the side paddings away.
 */
interface StyledPaddingProps extends BlockMargins {
  disableLeftRightPadding?: boolean
  paddingTop?: number
  paddingBottom?: number
}

export function StyledPadding({
  disableLeftRightPadding,
  paddingTop,
  paddingBottom,
  marginTop,
  marginBottom,
  style,
  ...view
}: StyledPaddingProps) {
  // Unlike `PaddingView` this one sets no `flex`, so it doesn't claim the free space of its
  // parent.
  const styles = useStyles(makeStyles)
  const distances = { paddingTop, paddingBottom, marginTop, marginBottom }
  return <View {...view} style={[!disableLeftRightPadding && styles.sides, distances, style]} />
}

/** A rounded block of the full width. */
export function RoundedWrapper({
  borderRadius,
  paddingBottom,
  marginTop,
  marginBottom,
  style,
  ...view
}: BlockMargins & { borderRadius?: number; paddingBottom?: number }) {
  // A radius of 0 falls back to 11 too, so square corners have to come through `style`, which is
  // applied later.
  const look = { borderRadius: borderRadius || 11, paddingBottom, marginTop, marginBottom }
  return <View {...view} style={[fixed.wide, look, style]} />
}

/** A grey card. */
export function ViewCard({
  leftRightMargin,
  marginTop,
  marginBottom = 10,
  style,
  ...view
}: BlockMargins & { leftRightMargin?: boolean }) {
  // The default `marginBottom` keeps cards in a column 10 apart; the side margins are left out
  // unless asked for, so that a card can also stand in a parent that is already padded.
  const styles = useStyles(makeStyles)
  return (
    <View {...view} style={[styles.card, leftRightMargin && styles.sideMargins, { marginTop, marginBottom }, style]} />
  )
}

/** A raised card. */
export function ShadowedContainer({ marginTop, marginBottom, style, ...view }: BlockMargins) {
  // Always keeps its side margins and, unlike `ViewCard`, pads nothing inside: the content reaches
  // the card's edge unless it brings its own padding.
  const styles = useStyles(makeStyles)
  return <View {...view} style={[styles.raised, styles.sideMargins, { marginTop, marginBottom }, style]} />
}

const fixed = StyleSheet.create({
  listFooter: { marginBottom: 20 },
  main: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  fill: { flex: 1 },
  wide: { width: '100%' },
})

/**
 * `sides` indents what is inside a view, `sideMargins` the view itself. Both use the same theme
 * value, so the edge of a card lines up with the text of a padded view above it.
 */
const makeStyles = ({ colors, constants, shadows, Forwarder }: Theme) =>
  StyleSheet.create({
    sides: { paddingHorizontal: constants.containerPadding },
    sideMargins: { marginHorizontal: constants.containerPadding },
    top: { paddingTop: constants.containerPadding },
    card: {
      backgroundColor: colors.MIST5,
      borderRadius: constants.borderRadiusLarge,
      padding: constants.containerPadding,
    },
    raised: {
      backgroundColor: Forwarder.backgroundColor,
      borderRadius: constants.borderRadiusLarge,
      ...shadows.slightlyElevatedContent,
    },
  })
