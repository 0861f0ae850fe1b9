/*
 * Draws grey shapes in place of content that is still loading. The name and type props pick a
 * Shape from the tables below, and a Shape holds mostly names of styles: one for the box, perhaps
 * one for a circle, and a list for the bars. Blink looks those names up in the sheet from
 * makeStyles, draws the pieces and lets a band of light pass over them. CardContext tells it
 * whether they lie on a card, which changes both the band and the grey.
 */
import { LinearGradient } from 'expo-linear-gradient'
import { memo, useContext } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSweep } from '@/platform/motion'
import { colorWithOpacity } from '@/theme/colors'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { useScreenSize } from '../useScreenSize'
import { HorisontalLine } from './HorisontalLine'
import { CardContext, ShadowBlock } from './ShadowBlock'

type Styles = ReturnType<typeof makeStyles>

interface Shape {
  box: keyof Styles
  /** Stands before the lines. */
  circle?: keyof Styles
  /**
   * Drawn from top to bottom. Each name also serves as the React key of its bar, so a shape can't
   * list the same one twice.
   */
  lines: (keyof Styles)[]
  /** The lines begin where those of a row with an icon do. */
  indented?: boolean
}

/**
 * With satisfies each entry is checked as a Shape while the table keeps its own keys, from which
 * RowKind is made; an annotation as Record would widen RowKind to any string.
 */
const ROWS = {
  oneLine: { box: 'lowRow', lines: ['line'] },
  oneLineAvatar: { box: 'row', circle: 'smallCircle', lines: ['line'] },
  twoLine: { box: 'row', lines: ['line', 'secondLine'] },
  finance: { box: 'row', lines: ['thinLine', 'longThinLine'] },
  twoLineWithPadding: { box: 'row', lines: ['line', 'secondLine'], indented: true },
  twoLineAvatar: { box: 'row', circle: 'raisedCircle', lines: ['line', 'secondLine'] },
  twoLineBigAvatar: { box: 'bigAvatarRow', circle: 'avatarCircle', lines: ['line', 'secondLine', 'tag'] },
} satisfies Record<string, Shape>

const TITLES = {
  oneLine: { box: 'title', lines: ['titleBar'] },
  oneLineCenter: { box: 'title', lines: ['shortTitleBar'] },
  twoLineCenter: { box: 'centredTitle', lines: ['shortTitleBar', 'lineBelowTitle'] },
  oneLineWithPadding: { box: 'title', lines: ['titleBar'], indented: true },
  oneLineAvatar: { box: 'title', circle: 'smallCircle', lines: ['titleBar'] },
  twoLine: { box: 'card', lines: ['titleBar', 'farSecondLine'] },
} satisfies Record<string, Shape>

const BLOCKS = {
  view: { box: 'sides', lines: ['block'] },
  bigView: { box: 'sides', lines: ['bigBlock'] },
} satisfies Record<string, Shape>

const AVATAR: Shape = { box: 'centre', lines: ['bigCircle'] }
const CARD: Shape = { box: 'card', lines: ['cardTitle', 'cardLine', 'cardLongLine'] }

export type RowKind = keyof typeof ROWS

export type GradientComponentProps = (
  | { name: 'rows'; type: RowKind; bigRow?: boolean }
  | { name: 'titles'; type: keyof typeof TITLES }
  | { name: 'view'; type: keyof typeof BLOCKS }
  | { name: 'avatar' | 'departament' }
) & { disableHorisontalLine?: boolean }

/** One grey piece of a loading placeholder, with a light band sweeping over it. */
export const GradientComponent = memo(function GradientComponent(props: GradientComponentProps) {
  switch (props.name) {
    case 'view':
      return <Blink shape={BLOCKS[props.type]} />
    case 'avatar':
      return <Blink shape={AVATAR} />
    case 'departament':
      // ShadowBlock sets CardContext for its children, so this Blink takes the card's colours.
      return (
        <ShadowBlock>
          <Blink shape={CARD} />
        </ShadowBlock>
      )
    // Rows and titles share this branch. bigRow counts for rows alone, and Blink applies it only
    // where the box is 'row': twoLine grows from 65 to 75, while oneLine stays at 65 and
    // twoLineBigAvatar at 103.
    default: {
      const shape: Shape = props.name === 'rows' ? ROWS[props.type] : TITLES[props.type]
      return (
        <>
          <Blink shape={shape} isBig={props.name === 'rows' && props.bigRow} />
          {!props.disableHorisontalLine && <HorisontalLine leftRightMargin color="MIST5" />}
        </>
      )
    }
  }
})

function Blink({ shape, isBig }: { shape: Shape; isBig?: boolean }) {
  const theme = useTheme()
  const isOnCard = useContext(CardContext)
  const styles = useStyles(makeStyles)
  const sweep = useSweep(useScreenSize().width)
  // On a card the band takes the card's own background, so it shows only where it covers a shape.
  // Its ends are the same colour at opacity 0, so the fade brings in no other hue.
  const ground = isOnCard ? theme.ShadowBlock.backgroundColor : theme.Blink.baseGradientColor
  const clear = colorWithOpacity(ground, 0)
  const gray = isOnCard ? styles.shapeOnCard : styles.shape

  // The order counts: bigRow comes after the box to replace its height, and the band comes last to
  // lie over the shapes.
  return (
    <View style={[styles.clip, styles[shape.box], isBig && shape.box === 'row' && styles.bigRow]}>
      {shape.circle && <View style={[gray, styles[shape.circle]]} />}
      <View style={shape.indented && styles.indent}>
        {shape.lines.map(line => (
          <View key={line} style={[gray, styles[line]]} />
        ))}
      </View>
      <Animated.View style={[StyleSheet.absoluteFill, sweep]}>
        <LinearGradient
          colors={[clear, colorWithOpacity(ground, 90), clear]}
          start={{ x: 0, y: 0 }}
          end={{ x: 1, y: 0 }}
          style={styles.band}
        />
      </Animated.View>
    </View>
  )
}

const makeStyles = ({ colors, constants, LoadingLines, ShadowBlock: card }: Theme) => {
  const { containerPadding, widthWithPadding } = constants
  // The look's small radius: square bars on Android, round ones on iOS.
  const isRound = LoadingLines.borderRadius > 0
  // The width is a share of widthWithPadding: with 300 there, bar(0.6, 10) is 180 wide and 10
  // high, with a radius of 5 when round and 2 otherwise.
  const bar = (width: number, height: number) => ({
    width: width * widthWithPadding,
    height,
    borderRadius: isRound ? height / 2 : 2,
  })
  const circle = (size: number) => ({ width: size, height: size, borderRadius: size / 2 })
  const besideLines = { marginLeft: 7, marginRight: 17 }
  const row = { flexDirection: 'row', alignItems: 'center', paddingHorizontal: containerPadding } as const
  const block = { width: widthWithPadding, borderRadius: isRound ? 20 : 4 }

  // Rows centre their children, so a margin on one side shifts a circle by half of it. In a row of
  // 65 two bars with their gap take 30 and begin at 17.5, which puts the middle of the first at
  // 22.5; the 16 below raisedCircle lift its middle from 32.5 to 24.5, beside that bar. The -25
  // above avatarCircle lifts it by 12.5 in the same way.
  return StyleSheet.create({
    clip: { overflow: 'hidden' },
    shape: { backgroundColor: colors.MIST5 },
    // In a dark scheme the card itself has the colour of the other shapes.
    shapeOnCard: { backgroundColor: colors.MIST10 },
    band: { width: 100, height: '100%' },
    indent: { marginLeft: 39 },

    lowRow: { ...row, height: 65 },
    row: { ...row, height: 65 },
    bigRow: { height: 75 },
    bigAvatarRow: { ...row, height: 103 },
    title: { ...row, alignItems: 'flex-start', height: 78, paddingTop: 37 },
    centredTitle: { alignItems: 'center', paddingHorizontal: containerPadding },
    card: { padding: containerPadding, borderRadius: card.borderRadius },
    sides: { paddingHorizontal: containerPadding },
    centre: { alignItems: 'center' },

    line: bar(0.6, 10),
    secondLine: { ...bar(0.55, 10), marginTop: 10 },
    farSecondLine: { ...bar(0.55, 10), marginTop: 20 },
    thinLine: bar(0.8, 9),
    longThinLine: { ...bar(0.9, 9), marginTop: 10 },
    titleBar: bar(0.8, 14),
    shortTitleBar: { ...bar(0.45, 14), alignSelf: 'center' },
    lineBelowTitle: { ...bar(0.6, 10), marginTop: 23 },
    cardTitle: { ...bar(0.4, 12), marginBottom: 10 },
    cardLine: { ...bar(0.3, 10), marginBottom: 25 },
    cardLongLine: bar(0.7, 10),
    tag: { width: 40, height: 20, borderRadius: isRound ? 10 : 2, marginTop: 12 },

    smallCircle: { ...circle(16), ...besideLines },
    raisedCircle: { ...circle(16), ...besideLines, marginBottom: 16 },
    avatarCircle: { ...circle(38), ...besideLines, marginTop: -25 },
    bigCircle: circle(120),
    block: { ...block, height: 76 },
    bigBlock: { ...block, height: 120 },
  })
}
