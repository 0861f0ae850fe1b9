import { StyleSheet, View, type ViewProps } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from './useScreenSize'

/** The strip that the system's status bar covers. */
export function StatusBarView({ gray }: { gray?: boolean }) {
  const { headerPadding } = useScreenSize()
  return <HeaderStrip gray={gray} height={headerPadding} />
}

interface HeaderSpaceProps {
  gray?: boolean
  addHeight?: number
}

/** Stands where the header lies over the content. */
export function SpaceForMainHeader({ gray, addHeight = 0 }: HeaderSpaceProps) {
  const { headerPadding } = useScreenSize()
  const { MainHeader } = useTheme()
  return <HeaderStrip gray={gray} height={MainHeader.height + headerPadding + addHeight} />
}

export function SpaceForMainHeaderWithoutStatus({ gray, addHeight = 0 }: HeaderSpaceProps) {
  const { MainHeader } = useTheme()
  return <HeaderStrip gray={gray} height={MainHeader.height + addHeight} />
}

function HeaderStrip({ gray, height }: { gray?: boolean; height: number }) {
  const { MainHeader } = useTheme()
  return (
    <View style={{ height, backgroundColor: gray ? MainHeader.backgroundColorGray : MainHeader.backgroundColor }} />
  )
}

/** The gap between two paragraphs of a popup. */
export function Spacer() {
  const { Popup } = useTheme()
  return <View style={{ height: Popup.textSpacerHeight }} />
}

/** Leaves room under a scrolling screen. */
export function BottomView({ bottom }: { bottom?: number }) {
  return <View style={{ marginBottom: bottom || 100 }} />
}

/** Fills the free space, content in the middle. */
export function MainView(props: ViewProps) {
  return <View {...props} style={[fixed.main, props.style]} />
}

export function LeftRightPadding(props: ViewProps) {
  const styles = useStyles(makeStyles)
  return <View {...props} style={[styles.sides, props.style]} />
}

interface BlockMargins extends ViewProps {
  marginTop?: number
  marginBottom?: number
}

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
  const styles = useStyles(makeStyles)
  return (
    <View {...view} style={[styles.card, leftRightMargin && styles.sideMargins, { marginTop, marginBottom }, style]} />
  )
}

/** A raised card. */
export function ShadowedContainer({ marginTop, marginBottom, style, ...view }: BlockMargins) {
  const styles = useStyles(makeStyles)
  return <View {...view} style={[styles.raised, styles.sideMargins, { marginTop, marginBottom }, style]} />
}

const fixed = StyleSheet.create({
  main: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  wide: { width: '100%' },
})

const makeStyles = ({ colors, constants, shadows, Forwarder }: Theme) =>
  StyleSheet.create({
    sides: { paddingHorizontal: constants.containerPadding },
    sideMargins: { marginHorizontal: constants.containerPadding },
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
