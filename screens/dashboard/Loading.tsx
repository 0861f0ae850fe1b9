import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useTheme } from '@/theme/useTheme'
import { Skeleton } from '@/ui/pages/Skeletons'
import { GradientComponent } from '@/ui/surfaces/GradientComponent'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { GradientHeader } from '@/ui/texts/GradientHeader'
import { CHART_HEIGHT } from './chart/plan'

/** The shapes of the dashboard while its figures are on their way. */
export function Loading() {
  const { constants, LoadingIndicator } = useTheme()
  return (
    <Skeleton>
      <GradientHeader paddingTop={0} paddingBottom={1} />
      <ShadowBlock paddingBottom={constants.contentPadding}>
        <View style={styles.chart}>
          <ActivityIndicator size="large" color={LoadingIndicator.color} />
        </View>
      </ShadowBlock>
      <HorisontalLine leftRightMargin color="MIST5" />
      <GradientComponent name="rows" type="oneLineAvatar" />
      <GradientComponent name="rows" type="oneLineAvatar" />
    </Skeleton>
  )
}

const styles = StyleSheet.create({ chart: { height: CHART_HEIGHT, justifyContent: 'center' } })
