import { LinearGradient } from 'expo-linear-gradient'
import { Pressable, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { P } from './Typography'

interface GradientHeaderProps {
  text?: string
  /** A second line. */
  boldText?: string
  /** That of the theme unless given. */
  paddingTop?: number
  paddingBottom?: number
  disableLeftRightPadding?: boolean
  alignLeft?: boolean
  /** Called when the banner is pressed, to report it. */
  log?: () => void
}

/** Keeps the place of a line that is still on its way. */
const EMPTY_LINE = '\u00a0'

/** A rounded banner with one or two lines; its colour fades downwards. */
export function GradientHeader({ text = '', boldText, alignLeft, log, ...distances }: GradientHeaderProps) {
  const { GradientHeader: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const { paddingTop = theme.paddingTop, paddingBottom = 0, disableLeftRightPadding } = distances

  return (
    <View style={[!disableLeftRightPadding && styles.sides, { paddingTop, paddingBottom }]}>
      <Pressable accessible={false} tabIndex={-1} onPress={log} style={styles.clip}>
        <LinearGradient colors={[theme.colorFrom, theme.colorTo]} style={[styles.banner, !alignLeft && styles.centred]}>
          <P style={!alignLeft && styles.centredText}>{text || EMPTY_LINE}</P>
          {!!boldText && (
            <P bold style={!alignLeft && styles.centredText}>
              {boldText}
            </P>
          )}
        </LinearGradient>
      </Pressable>
    </View>
  )
}

const makeStyles = ({ constants, GradientHeader: theme }: Theme) =>
  StyleSheet.create({
    sides: { paddingHorizontal: constants.containerPadding },
    clip: { overflow: 'hidden', borderRadius: theme.borderRadius || 11 },
    banner: {
      justifyContent: 'center',
      paddingTop: theme.textPaddingTop,
      paddingBottom: theme.textPaddingBottom,
      paddingHorizontal: theme.textPaddingLeftRight,
    },
    centred: { alignItems: 'center' },
    centredText: { textAlign: 'center' },
  })
