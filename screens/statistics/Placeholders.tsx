import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { Skeleton } from '@/ui/pages/Skeletons'
import { GradientComponent } from '@/ui/surfaces/GradientComponent'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { OverFlowShadowView, ShadowBlock } from '@/ui/surfaces/ShadowBlock'

interface LoadingProps {
  /** The filters are there already. */
  withoutFilter?: boolean
}

/** The shapes of the calls view: its filters, the place of the chart, the first period. */
export function LoadingCalls({ withoutFilter }: LoadingProps) {
  return (
    <Skeleton>
      {!withoutFilter && (
        <>
          <ShadowBlock>
            <OverFlowShadowView>
              <GradientComponent name="rows" type="oneLine" />
              <GradientComponent name="rows" type="oneLine" />
              <GradientComponent name="rows" type="twoLine" disableHorisontalLine />
            </OverFlowShadowView>
          </ShadowBlock>
          <LoadingPanel />
        </>
      )}
      <HorisontalLine leftRightMargin color="MIST5" />
      <GradientComponent name="titles" type="oneLine" disableHorisontalLine />
    </Skeleton>
  )
}

/** The shapes of the views that list employees or numbers. */
export function LoadingAccounts({ withoutFilter }: LoadingProps) {
  return (
    <Skeleton>
      {!withoutFilter && (
        <ShadowBlock paddingBottom={20}>
          <OverFlowShadowView>
            <GradientComponent name="rows" type="oneLineAvatar" />
            <GradientComponent name="rows" type="twoLine" />
            <GradientComponent name="rows" type="oneLineAvatar" disableHorisontalLine />
          </OverFlowShadowView>
        </ShadowBlock>
      )}
      <HorisontalLine leftRightMargin color="MIST5" />
      <GradientComponent name="rows" type="twoLineWithPadding" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
    </Skeleton>
  )
}

/** Keeps the place of the chart. */
export function LoadingPanel() {
  const texts = useTexts()
  const { LoadingIndicator } = useTheme()
  const styles = useStyles(makeStyles)
  return (
    <ShadowBlock paddingTop={20} paddingBottom={20}>
      <View style={styles.panel}>
        <ActivityIndicator size="large" color={LoadingIndicator.color} aria-label={texts.WAIT} />
      </View>
    </ShadowBlock>
  )
}

const makeStyles = ({ BarChartWithLabels: theme }: Theme) =>
  StyleSheet.create({ panel: { height: theme.height, justifyContent: 'center' } })
