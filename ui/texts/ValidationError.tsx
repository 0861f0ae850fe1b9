import { StyleSheet, Text, View, type TextProps, type ViewProps } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

interface ValidationViewProps extends ViewProps {
  paddingLeft?: number
  topPosition?: number
  marginBottom?: number
  withoutBottom?: boolean
}

/** The bubble under a field that holds its error. */
export function ValidationView({
  paddingLeft,
  topPosition,
  marginBottom,
  withoutBottom,
  style,
  ...view
}: ValidationViewProps) {
  const styles = useStyles(makeStyles)
  const distances = {
    ...(paddingLeft && { paddingLeft }),
    ...(marginBottom !== undefined && { marginBottom }),
    ...(withoutBottom && { marginBottom: 0 }),
    marginTop: topPosition,
  }
  return <View {...view} style={[styles.bubble, distances, style]} />
}

export function ValidationError({ style, ...text }: TextProps) {
  const styles = useStyles(makeStyles)
  return <Text role="alert" {...text} style={[styles.text, style]} />
}

const makeStyles = ({ constants, ValidationError: theme }: Theme) =>
  StyleSheet.create({
    bubble: {
      alignSelf: 'flex-start',
      padding: theme.padding,
      marginBottom: constants.containerPadding,
      backgroundColor: theme.backgroundColor,
      borderRadius: theme.borderRadius,
      borderTopLeftRadius: 0,
      overflow: 'hidden',
    },
    text: { ...constants.fontNormal, color: theme.textColor, fontSize: theme.fontSize },
  })
