/*
 * Sets the text styles that screens share, from paragraph to heading and help text. Each component
 * builds its look from the theme and hands it to WholeText, with the caller's style last in the
 * list so that it wins. PCenter and InfoLabel get there through P and only add defaults of their
 * own.
 */
import { StyleSheet, type TextProps } from 'react-native'
import type { FontStyle, Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { WholeText } from './keepTogether'
import { pickColor } from './pickColor'

export interface PProps extends TextProps {
  /** A colour, or its name in the palette. */
  color?: string
  fontSize?: number
  lineHeight?: number
  bold?: boolean
  medium?: boolean
  semiBold?: boolean
  /**
   * The four distances are padding here, while top and bottom of H1 and TextBold are margins.
   */
  top?: number
  bottom?: number
  left?: number
  right?: number
}

/** The paragraph of every screen. */
export function P({
  color = 'TEXT',
  fontSize,
  lineHeight,
  bold,
  medium,
  semiBold,
  top,
  bottom,
  left,
  right,
  style,
  ...text
}: PProps) {
  const theme = useTheme()
  const { constants } = theme
  // If several weights are set, the first in this order wins: bold and medium together give bold.
  const font =
    (bold && constants.fontBold) ||
    (medium && constants.fontMedium) ||
    (semiBold && constants.fontSemiBold) ||
    constants.fontNormal

  // A size or line height of 0 counts as not given. The line height does not follow the size:
  // fontSize 24 alone keeps lines of 22, so a bigger text needs both.
  const look = {
    ...font,
    color: pickColor(theme, color),
    fontSize: fontSize || constants.fonSize16,
    lineHeight: lineHeight || 22,
    paddingTop: top,
    paddingBottom: bottom,
    paddingLeft: left,
    paddingRight: right,
  }
  return <WholeText {...text} style={[look, style]} />
}

/**
 * The caller's style comes after center, so it can replace the margin of 20 below.
 */
export function PCenter({ style, ...paragraph }: PProps) {
  return <P {...paragraph} style={[fixed.center, style]} />
}

/** Small print. */
export function InfoLabel(props: PProps) {
  return <P fontSize={12} lineHeight={18} {...props} />
}

interface H1Props extends TextProps {
  fontWeight?: FontStyle
  customLineHeight?: number
  top?: number
  bottom?: number
}

export function H1({ fontWeight, customLineHeight, top, bottom, style, ...text }: H1Props) {
  const styles = useStyles(makeStyles)
  // Stands after fontWeight in the list, so the line height is 35 or customLineHeight even if the
  // passed font style has one.
  const look = { lineHeight: customLineHeight || 35, marginTop: top, marginBottom: bottom }
  return <WholeText role="heading" aria-level={2} {...text} style={[styles.h1, fontWeight, look, style]} />
}

export function TextBold({ top, bottom, style, ...text }: TextProps & { top?: number; bottom?: number }) {
  const styles = useStyles(makeStyles)
  return <WholeText {...text} style={[styles.bold, { marginTop: top, marginBottom: bottom }, style]} />
}

/** The caption above a value. */
export function FieldName({ style, ...text }: TextProps) {
  const styles = useStyles(makeStyles)
  return <WholeText {...text} style={[styles.fieldName, style]} />
}

interface StyledInfoProps extends TextProps {
  bold?: boolean
  paddingLeftRight?: number
  paddingBottom?: number
  topMargin?: number
}

/** The help text under a row or a field. */
export function StyledInfo({ bold, paddingLeftRight, paddingBottom, topMargin = 10, style, ...text }: StyledInfoProps) {
  const styles = useStyles(makeStyles)
  // These follow the theme's styles but precede the caller's: Section passes a style with
  // paddingHorizontal, and that one holds.
  const distances = { paddingHorizontal: paddingLeftRight, paddingBottom, marginTop: topMargin }
  return <WholeText {...text} style={[styles.info, bold && styles.infoBold, distances, style]} />
}

interface PaneTextProps extends TextProps {
  bold?: boolean
  /** Drawn in the colour of secondary text, whatever `color` says. */
  light?: boolean
  color?: string
}

/** The label of a pane or a switch. */
export function PaneText({ bold, light, color = 'TEXT', style, ...text }: PaneTextProps) {
  const theme = useTheme()
  const font = bold ? theme.constants.fontBold : theme.constants.fontNormal
  // light is asked first, so a color passed along with it has no effect.
  const look = { ...font, color: pickColor(theme, light ? 'MIST30' : color) }
  return <WholeText {...text} style={[fixed.pane, look, style]} />
}

/**
 * Needs nothing from the theme, so it is made once when the module loads.
 */
const fixed = StyleSheet.create({
  center: { textAlign: 'center', marginBottom: 20 },
  pane: { fontSize: 16, lineHeight: 20 },
})

const makeStyles = ({ colors, constants, StyledInfo: info }: Theme) =>
  StyleSheet.create({
    h1: { ...constants.fontBold, color: colors.TEXT, fontSize: constants.fonSize20 },
    bold: { ...constants.fontBold, color: colors.TEXT, fontSize: 16 },
    fieldName: {
      ...constants.fontNormal,
      color: colors.MIST30,
      fontSize: constants.fonSize12,
      lineHeight: 16,
      marginTop: 1,
    },
    info: { ...constants.fontNormal, color: info.color, fontSize: info.fontSize, lineHeight: info.lineHeight },
    infoBold: constants.fontBold,
  })
