import { View } from 'react-native'
import { isHarvik } from '@/core/config/partner'
import { useTheme } from '@/theme/useTheme'
import { Skeleton } from '@/ui/pages/Skeletons'
import { GradientComponent } from '@/ui/surfaces/GradientComponent'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { Receipt } from './Receipt'

/** The shapes of the tariff page. */
export function Loading() {
  const { constants } = useTheme()
  return (
    <Skeleton>
      <GradientComponent name="titles" type="oneLine" disableHorisontalLine />
      <Receipt>
        <GradientComponent name="rows" type="twoLine" bigRow />
        <GradientComponent name="rows" type="twoLine" bigRow />
        <GradientComponent name="rows" type="oneLine" bigRow />
        <HorisontalLine leftRightMargin color="MIST5" marginTop={1} />
        <GradientComponent name="rows" type="oneLine" bigRow disableHorisontalLine />
      </Receipt>
      {!isHarvik() && (
        <View style={{ marginTop: constants.contentPadding }}>
          <GradientComponent name="view" type="view" disableHorisontalLine />
          <GradientComponent name="titles" type="oneLine" disableHorisontalLine />
          <GradientComponent name="rows" type="finance" bigRow disableHorisontalLine />
          <HorisontalLine large leftRightMargin color="MIST5" />
        </View>
      )}
    </Skeleton>
  )
}

/** The shapes of the list of charges. */
export const LoadingOperationHistory = () => (
  <Skeleton>
    <GradientComponent name="titles" type="oneLine" disableHorisontalLine />
    <GradientComponent name="rows" type="oneLine" />
    <GradientComponent name="rows" type="oneLine" />
    <GradientComponent name="rows" type="oneLine" />
  </Skeleton>
)
