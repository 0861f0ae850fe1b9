import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'
import { useScreenSize } from '@/ui/useScreenSize'

const TOOTH = { width: 12, height: 5 }

/** A card whose upper and lower edges look torn, like those of a receipt. */
export function Receipt({ children }: { children: ReactNode }) {
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.card}>
      <Edge icon="triangle_up_big" place={{ top: -10 }} />
      {children}
      <Edge icon="triangle_down_big" place={{ bottom: -5 }} />
    </View>
  )
}

interface EdgeProps {
  icon: 'triangle_up_big' | 'triangle_down_big'
  place: { top: number } | { bottom: number }
}

function Edge({ icon, place }: EdgeProps) {
  const { constants, CurrentTariff } = useTheme()
  const styles = useStyles(makeStyles)
  const { width } = useScreenSize()
  const count = Math.floor((width - 2 * constants.containerPadding - 30) / TOOTH.width)
  return (
    <View aria-hidden style={[styles.edge, place]}>
      {Array.from({ length: count }, (_, index) => (
        <IconBLK key={index} name={icon} size={TOOTH} color={CurrentTariff.backgroundColor} />
      ))}
    </View>
  )
}

const makeStyles = ({ constants, CurrentTariff: theme }: Theme) =>
  StyleSheet.create({
    card: { marginHorizontal: constants.containerPadding, backgroundColor: theme.backgroundColor, ...theme.shadow },
    edge: {
      position: 'absolute',
      left: 0,
      right: 0,
      height: 10,
      zIndex: 3,
      overflow: 'hidden',
      flexDirection: 'row',
      alignItems: 'flex-end',
      justifyContent: 'space-between',
    },
  })
