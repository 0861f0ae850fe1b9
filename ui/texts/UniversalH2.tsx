import { StyleSheet, type Text, type TextProps } from 'react-native'
import type { Ref } from 'react'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { WholeText } from './keepTogether'

interface UniversalH2Props extends TextProps {
  ref?: Ref<Text>
  /** Changes to the theme's section of the same name. */
  customStyles?: Partial<Theme['UniversalH2']>
}

/** A plain heading inside forms and cards. */
export function UniversalH2({ customStyles = {}, style, ...text }: UniversalH2Props) {
  const styles = useStyles(makeStyles)
  const { fontBold, ...changes } = customStyles
  return <WholeText role="heading" aria-level={2} {...text} style={[styles.heading, fontBold, changes, style]} />
}

const makeStyles = ({ UniversalH2: { fontBold, ...theme } }: Theme) =>
  StyleSheet.create({ heading: { ...fontBold, ...theme } })
