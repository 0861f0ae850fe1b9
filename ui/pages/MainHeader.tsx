/*
 * Lays a bar with a title, optional subtitles and two side slots over the top of a screen.
 * `MainHeader` works out the widths and hands all its props on to `Background` and `Title`, which
 * each pick what they need. The bar is placed absolutely and takes no room in the layout, so
 * content that should start below it needs a spacer of the same height. Its lower edge is marked
 * by a thin line on iOS and by a shadow elsewhere.
 */
import type { ReactNode } from 'react'
import { StyleSheet, Text, View, type Animated } from 'react-native'
import { isIos } from '@/platform/look'
import { MovingView } from '@/platform/motion'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '../icons/IconBLK'
import type { Icon } from '../icons/icons'
import { BlurredBackground } from '../surfaces/BlurredBackground'
import { aboveShadow } from '../surfaces/shadowOrder'
import { isOneWord, oneLine, twoLines } from '../texts/fittedText'
import { useScreenSize } from '../useScreenSize'

/**
 * Empty values are allowed, so callers can list entries that may be missing; those without text
 * are left out, along with their icon.
 */
type Subtitle = string | { text?: string; icon?: Icon } | null | undefined

export interface MainHeaderProps {
  title?: string
  /** A big title at the left; it has neither left slot nor subtitle. */
  large?: boolean
  /** Shown in place of the title. */
  titleContent?: ReactNode
  subtitle?: Subtitle[]
  leftIcon?: ReactNode
  rightIcon?: ReactNode
  /**
   * Makes the header solid on iOS, too: a grey one is never blurred.
   */
  gray?: boolean
  /**
   * Matters on iOS only, where the line is drawn; a large header goes without it anyway.
   */
  disableBottomLine?: boolean
  /** For a header at the top of scrolling content: it keeps no room for the status bar. */
  withoutTopPadding?: boolean
  withoutLeftPadding?: boolean
  /** The content shows through unblurred. */
  withoutOpacity?: boolean
  /** How far the content below has scrolled: the header's shadow comes with it. */
  animatedValue?: Animated.Value
  /**
   * At full strength from the start, whatever `animatedValue` says; it has no effect on iOS or on
   * a large header.
   */
  withShadow?: boolean
  /** The titles of a section list take the shadow over. */
  sectionList?: boolean
}

/** Two lines of it hold nearly every title; on a narrow screen the sides make room for them. */
const TITLE_WIDTH = 210
/** Two phone numbers side by side below the title. */
const SUBTITLES_WIDTH = 232

/** The bar that lies over the top of every screen; the content scrolls under it. */
export function MainHeader(props: MainHeaderProps) {
  const { large, leftIcon, rightIcon, subtitle = [], withoutTopPadding, withoutLeftPadding } = props
  const styles = useStyles(makeStyles)
  const { headerPadding, width } = useScreenSize()
  // One filled slot is enough to draw both: the empty one balances the other and keeps the title
  // in the middle.
  const hasSides = !large && Boolean(leftIcon || rightIcon)
  const titleWidth = subtitle.length > 1 ? SUBTITLES_WIDTH : TITLE_WIDTH
  // The sides give way when the title would get too little. With a usual minimum of 80 and a title
  // of 210, a screen 400 wide leaves 95 for each side, so they keep 80; one 320 wide leaves 55,
  // and they shrink to that. Two subtitles would leave them 44.
  const side = [styles.side, { minWidth: Math.min(styles.side.minWidth, (width - titleWidth) / 2) }]

  // The background comes first, so the bar is painted over it. It fills the whole header,
  // including the margin that keeps the bar clear of the status bar.
  return (
    <View style={styles.header}>
      <Background {...props} />
      <View style={[styles.bar, { marginTop: withoutTopPadding ? 0 : headerPadding }]}>
        {hasSides && <View style={side}>{leftIcon}</View>}
        <View style={[styles.titleArea, !hasSides && styles.margins, withoutLeftPadding && styles.withoutLeft]}>
          <Title {...props} />
        </View>
        {(hasSides || rightIcon) && <View style={[hasSides && side, styles.right]}>{rightIcon}</View>}
      </View>
    </View>
  )
}

function Background(props: MainHeaderProps) {
  const { MainHeader: theme } = useTheme()
  const styles = useStyles(makeStyles)
  // The shadow has a view of its own below the cover, so the scroll can fade it without touching
  // the header's ground.
  const shadow = findShadow(props)
  // When this holds, the solid cover is left out and the blur takes its place; with
  // `withoutOpacity` there is neither, and the content shows as it is. Without it,
  // `withoutOpacity` changes nothing.
  const isSeeThrough = isIos && theme.enabledIosBlur && !props.gray
  const backgroundColor = props.gray ? theme.backgroundColorGray : theme.androidBackgroundColor

  return (
    <>
      {shadow === 'full' && <View style={[styles.shadow, { backgroundColor }]} />}
      {typeof shadow === 'object' && <MovingView opacity={shadow} style={[styles.shadow, { backgroundColor }]} />}
      {!isSeeThrough && <View style={[StyleSheet.absoluteFill, { backgroundColor }]} />}
      {isSeeThrough && !props.withoutOpacity && <BlurredBackground color={theme.backgroundColor} />}
      {isIos && !props.disableBottomLine && !props.large && <View style={styles.bottomLine} />}
    </>
  )
}

/** Its strength, if it follows the scroll. */
function findShadow({ large, withShadow, animatedValue, sectionList }: MainHeaderProps) {
  // These checks run from the strongest to the weakest: platform and size rule a shadow out before
  // `withShadow` can ask for one, and the scroll is looked at last.
  if (isIos || large) return 'none'
  if (withShadow) return 'full'
  if (!animatedValue) return 'none'

  // Comes and goes again: an offset of 5 gives 0.5, 10 gives 1, 35 is back at 0.5 and from 60 on
  // there is none.
  const untilSectionTitle = { inputRange: [0, 10, 60], outputRange: [0, 1, 0] }
  const forGood = { inputRange: [0, 10], outputRange: [0, 1] }
  // Clamping holds the ends: without it an offset of 200 would give a strength of 20 in the
  // lasting case, and pulling the content down past its top a negative one.
  return animatedValue.interpolate({ ...(sectionList ? untilSectionTitle : forGood), extrapolate: 'clamp' })
}

function Title({ title = '', titleContent, large, subtitle = [] }: MainHeaderProps) {
  const styles = useStyles(makeStyles)
  // Wins over everything else: title, large look and subtitles are not drawn beside it.
  if (titleContent) return <View style={styles.titleContent}>{titleContent}</View>
  if (large) {
    // The title is also the key, here and below, so a changed title mounts a new text instead of
    // altering the old one.
    return (
      <Text key={title} role="heading" {...oneLine(title)} style={styles.largeTitle}>
        {title}
      </Text>
    )
  }

  // Brings strings and objects to one shape and drops what has no text, before anything is
  // counted: `['', null, 'Anna']` leaves one entry, which may still grow by 1.3.
  const entries = subtitle
    .map(entry => (typeof entry === 'string' ? { text: entry } : entry))
    .filter(entry => entry?.text)
  const mostGrowth = entries.length > 1 ? 1 : 1.3 // two lines of them leave no more room
  // The title gets a second line only if no subtitle needs that room and there is more than one
  // word to break between.
  return (
    <>
      <Text
        key={title}
        role="heading"
        {...(entries.length || isOneWord(title) ? oneLine(title) : twoLines(title))}
        style={styles.title}
      >
        {title}
      </Text>
      {entries.length > 0 && (
        <View style={styles.subtitle}>
          {entries.map((entry, index) => (
            <View key={index} style={styles.subtitleEntry}>
              {entry?.icon && <IconBLK {...entry.icon} color={styles.subtitleText.color} />}
              <Text {...limitText(mostGrowth)} style={styles.subtitleText}>
                {entry?.text}
              </Text>
            </View>
          ))}
        </View>
      )}
    </>
  )
}

/**
 * Content that follows the header in the tree would be painted over it if it weren't for the
 * `zIndex`.
 */
const makeStyles = ({ constants, MainHeader: theme }: Theme) =>
  StyleSheet.create({
    header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 10 },
    shadow: { ...StyleSheet.absoluteFill, ...theme.androidShadow },
    bottomLine: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 1, backgroundColor: theme.borderColor },
    bar: { ...aboveShadow(constants), height: theme.height, flexDirection: 'row', alignItems: 'center' },
    side: { minWidth: constants.containerPadding + theme.padding, alignItems: 'flex-start' },
    right: { alignItems: 'flex-end' },
    titleArea: { flex: 1, height: '100%', justifyContent: 'center' },
    margins: { marginHorizontal: constants.containerPadding },
    withoutLeft: { marginLeft: 0 },
    titleContent: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    title: {
      ...theme.fontStyles,
      paddingHorizontal: 6,
      color: theme.textColor,
      fontSize: theme.fontSize,
      textAlign: 'center',
    },
    largeTitle: {
      ...theme.fontStylesLarge,
      marginTop: 'auto',
      marginRight: theme.paddingLarge,
      color: theme.textColorLarge,
      fontSize: theme.fontSizeLarge,
    },
    subtitle: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 5 },
    subtitleEntry: { flexDirection: 'row', alignItems: 'center', gap: 3 },
    subtitleText: {
      ...constants.fontNormal,
      color: theme.smallTextColor,
      fontSize: theme.smallTextSize,
      lineHeight: 16,
    },
  })
