import { createContext, memo, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

interface ShadowBlockProps {
  children?: ReactNode
  paddingTop?: number
  paddingBottom?: number
  marginTop?: number
  disableLeftRightPadding?: boolean
}

/** Whether something lies on a card, whose ground is another one than the screen's. */
export const CardContext = createContext(false)

/** A raised card. */
export const ShadowBlock = memo(function ShadowBlock({
  children,
  paddingTop,
  paddingBottom,
  marginTop,
  disableLeftRightPadding,
}: ShadowBlockProps) {
  const styles = useStyles(makeStyles)
  return (
    <View style={[!disableLeftRightPadding && styles.sides, { paddingTop, paddingBottom, marginTop }]}>
      <View style={styles.card}>
        <CardContext value>{children}</CardContext>
      </View>
    </View>
  )
})

/** Cuts the content of a card off at its round corners; the card itself can't, or it would lose its shadow. */
export function OverFlowShadowView({ children }: { children?: ReactNode }) {
  const styles = useStyles(makeStyles)
  return <View style={styles.clip}>{children}</View>
}

const makeStyles = ({ constants, ShadowBlock: theme }: Theme) =>
  StyleSheet.create({
    sides: { paddingHorizontal: constants.containerPadding },
    card: { backgroundColor: theme.backgroundColor, borderRadius: theme.borderRadius, ...theme.shadow },
    clip: { borderRadius: theme.borderRadius, overflow: 'hidden' },
  })
