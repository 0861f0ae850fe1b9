import { ScrollView, StyleSheet } from 'react-native'
import { isHarvik } from '@/core/config/partner'
import { isOptionGotByPhone, PLAN } from '@/core/config/plans'
import { isIos } from '@/platform/look'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { PullToRefresh } from '@/ui/pages/PullToRefresh'
import { GrayBoxIcon, GrayBoxImage } from '@/ui/surfaces/GrayBox'
import { TelnumLink } from '@/ui/texts/TelnumLink'
import { P } from '@/ui/texts/Typography'

interface NotAvailableProps {
  /** Name of the company's version. */
  plan: string
  refreshing: boolean
  onRefresh: () => void
}

/** Tells what statistics are, and how a company without them gets them. */
export function NotAvailable({ plan, refreshing, onRefresh }: NotAvailableProps) {
  const texts = useTexts()
  return (
    <ScrollView
      testID="no_statistics"
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      style={styles.screen}
    >
      <GrayBoxIcon icon={{ name: 'statistics' }}>
        <P role="heading" aria-level={2} bottom={10}>
          {texts.STATISTICS_ISNOTAVIALIABLE}
        </P>
        <P>{texts.STATISTIC_NOT_AVIALIABLE_TEXT1}</P>
        <GrayBoxImage
          sourceName="statistic-not-avialiable"
          originalWidth={isIos ? 867 : 822}
          originalHeight={630}
          resizeMode="contain"
        />
        <P>{texts[findWay(plan)]}</P>
        {isOptionGotByPhone(plan) && <TelnumLink />}
      </GrayBoxIcon>
    </ScrollView>
  )
}

function findWay(plan: string): TextKey {
  if (isHarvik() && plan === PLAN.LIGHT) return 'STATISTIC_NOT_AVIALIABLE_LIGHT_TEXT2'
  if (isHarvik() && plan === PLAN.INDIVIDUAL) return 'STATISTIC_NOT_AVIALIABLE_INDIVIDUAL_TEXT2'
  return 'STATISTIC_NOT_AVIALIABLE_TEXT2'
}

const styles = StyleSheet.create({ screen: { flex: 1 } })
