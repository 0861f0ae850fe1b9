import { LinearGradient } from 'expo-linear-gradient'
import { startTransition, useEffect, useMemo, useState, type ReactElement } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useDragArea } from '@/platform/dragArea'
import { isIos } from '@/platform/look'
import { MovingView } from '@/platform/motion'
import type { Moving } from '@/platform/motion/types'
import { adjust } from '@/platform/press'
import { wholeWindow } from '@/platform/styles'
import { useTexts } from '@/texts/useTexts'
import { colorWithOpacity } from '@/theme/colors'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { SingleClickContext, useSingleClick } from '../buttons/useSingleClick'
import { TouchableIcon } from '../icons/TouchableIcon'
import { useScreenSize } from '../useScreenSize'
import { CardDots, type CardDotsProps } from './CardDots'
import { CardPage } from './CardPage'
import type { SwiperCardProps } from './swiperCardProps'
import { useCards } from './useCards'
import { useLightBox } from './useLightBox'
import { useSheetDrag, type SheetDrag } from './useSheetDrag'

const RISING_MS = 350
/** Between two cards. */
const GAP = isIos ? 20 : 1
/** Above the highest card: for the dots and the way out. */
const HEAD_HEIGHT = 60
/** Reaches below the title of a page, and ends softly. */
const VEIL_HEIGHT = 90
/** So much of it may lie under the system's status bar; a notch is higher. */
const STATUS_BAR = 24
/** The foot covers so much of the cards with its round corners. */
const FOOT_OVERLAP = 20

interface SheetProps<Card> extends SwiperCardProps<Card> {
  /** Drawn below the cards, for the one in view. It stays in its place when they are swiped. */
  foot?: (card: Card) => ReactElement
}

/** One card, or a row of them to swipe through, on a sheet that is dragged down to close it. */
export function SwiperCard<Card>({ name, content, foot, cancelMethod, actionsJump, ...props }: SheetProps<Card>) {
  const styles = useStyles(makeStyles)
  const { width, height, bottomInset } = useScreenSize()
  const pageWidth = width + GAP

  const { cards, first, place, ...swipes } = useCards(props)
  const hasNeighbours = useAfter(RISING_MS) // drawing them would hold up the rising sheet
  const places = [place - 1, place, place + 1].filter(other => other === place || (hasNeighbours && cards[other]))

  function onCancel() {
    cancelMethod?.()
    actionsJump?.()
  }
  const { onOpen, onClose } = props
  const box = useLightBox({ name, speed: RISING_MS, leavesSlowly: true, onOpen, onClose, onCancel })
  const drag = useSheetDrag({ ...swipes, pageWidth, farthestPull: height, onClose: box.cancel })
  const area = useDragArea({ isDragged: drag.isDragged, onStep: drag.turn })
  const motion = useMemo(() => followSheet(box.opacity, drag.pull, height), [box.opacity, drag.pull, height])

  const clicks = useSingleClick() // a tap on the row that has opened the sheet must not hold up those of the cards
  const shown = cards[place]
  const drawnFoot = useMemo(() => shown && foot?.(shown), [shown, foot])
  const page = { content, drag, width, pageWidth, bottom: foot ? FOOT_OVERLAP : bottomInset }
  return (
    <View ref={area} style={styles.fill}>
      <View {...box.screen} style={[box.screen.style, styles.fill]}>
        {cards.length > 1 && <Veil opacity={motion.dim} />}
        <MovingView opacity={motion.dim} style={styles.dim} />
        <MovingView {...drag.panHandlers} y={motion.down} testID="swiper-card" style={styles.sheet}>
          <SingleClickContext value={clicks}>
            <Head name={name} drag={drag} pageWidth={pageWidth} first={first} place={place} count={cards.length} />
            <MovingView x={drag.shift} style={styles.cards}>
              {places.map(other => (
                <CardPage {...page} key={other} number={other - first} card={cards[other]} isShown={other === place} />
              ))}
            </MovingView>
            {drawnFoot && <View style={styles.foot}>{drawnFoot}</View>}
          </SingleClickContext>
        </MovingView>
      </View>
    </View>
  )
}

interface HeadProps extends Omit<CardDotsProps, 'shift'> {
  name: string
  drag: SheetDrag
}

/** The title of the page below would shine through the dots. */
function Veil({ opacity }: { opacity: Moving }) {
  const { colors } = useTheme()
  const styles = useStyles(makeStyles)
  const { headerPadding } = useScreenSize()
  const fading = [colors.BACKGROUND, colorWithOpacity(colors.BACKGROUND, 0)] as const
  return (
    <MovingView opacity={opacity} style={[styles.veil, { height: headerPadding + VEIL_HEIGHT }]}>
      <LinearGradient colors={fading} locations={[0.7, 1]} style={styles.fill} />
    </MovingView>
  )
}

/** Where the user is among the cards, and the way out. */
function Head({ name, drag, ...dots }: HeadProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { headerPadding } = useScreenSize()
  return (
    <View style={[styles.head, { marginTop: Math.max(0, headerPadding - STATUS_BAR) }]}>
      {dots.count > 1 && (
        // Whoever can't swipe goes from card to card here.
        <View
          {...adjust(drag.turn)}
          accessible
          tabIndex={0}
          role="slider"
          aria-label={name}
          aria-valuemin={1}
          aria-valuemax={dots.count}
          aria-valuenow={dots.place + 1}
          aria-valuetext={`${dots.place + 1} ${texts.OF} ${dots.count}`}
          testID="swiper-dots"
          style={styles.dots}
        >
          <CardDots {...dots} shift={drag.shift} />
        </View>
      )}
      <View style={styles.close}>
        <TouchableIcon
          name="cross_small"
          size={24}
          color="TEXT"
          accessibilityLabel={texts.CLOSE}
          testID="swiper-close"
          onPress={drag.close}
        />
      </View>
    </View>
  )
}

/** False at first, true once the time has passed and there is nothing more urgent to draw. */
function useAfter(ms: number) {
  const [hasPassed, setPassed] = useState(false)
  useEffect(() => {
    const timer = setTimeout(() => startTransition(() => setPassed(true)), ms)
    return () => clearTimeout(timer)
  }, [ms])
  return hasPassed
}

/** The sheet rises fast and arrives slowly; the darkness behind it goes away with it. */
function followSheet(opacity: Animated.Value, pull: Animated.Value, height: number) {
  const rise = opacity.interpolate({
    inputRange: [0, 0.25, 0.5, 0.75, 1],
    outputRange: [height, height * 0.42, height * 0.125, height * 0.016, 0],
  })
  const dragged = pull.interpolate({ inputRange: [0, height], outputRange: [0, height], extrapolate: 'clamp' })
  const left = pull.interpolate({ inputRange: [0, height], outputRange: [1, 0], extrapolate: 'clamp' })
  return { down: Animated.add(rise, dragged), dim: Animated.multiply(opacity, left) }
}

const makeStyles = ({ colors, BasicLightBox }: Theme) =>
  StyleSheet.create({
    fill: StyleSheet.absoluteFill,
    veil: { position: 'absolute', top: 0, left: 0, right: 0 },
    dim: { ...wholeWindow, backgroundColor: BasicLightBox.background },
    sheet: { ...StyleSheet.absoluteFill, userSelect: 'none' },
    head: { height: HEAD_HEIGHT },
    dots: { position: 'absolute', bottom: 0, left: '30%', right: '30%', height: 30 },
    close: {
      position: 'absolute',
      right: 8,
      bottom: 8,
      borderRadius: 20,
      backgroundColor: colors.BACKGROUND_POPUP,
    },
    cards: { flex: 1 },
    foot: { marginTop: -FOOT_OVERLAP },
  })
