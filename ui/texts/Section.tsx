import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { StyledInfo } from './Typography'
import { UniversalH2 } from './UniversalH2'

interface SectionProps extends Pick<ViewProps, 'onLayout'> {
  title?: string
  help?: string | false
  /** Rows bring their own margins. */
  hasRows?: boolean
  children: ReactNode
  /** Stand below the help. */
  buttons?: ReactNode
}

/** One of the fields of a form, with its heading and what there is to say about it. */
export function Section({ title, help, hasRows, onLayout, children, buttons }: SectionProps) {
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.section} onLayout={onLayout}>
      {title && <UniversalH2 style={styles.sides}>{title}</UniversalH2>}
      <View style={!hasRows && styles.sides}>{children}</View>
      {help ? <StyledInfo style={styles.sides}>{help}</StyledInfo> : null}
      {buttons && <View style={styles.sides}>{buttons}</View>}
    </View>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    section: { marginTop: constants.contentPadding },
    sides: { paddingHorizontal: constants.containerPadding },
  })
