import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useFailedLoad, type LoadNames } from '@/core/loading/useFailedLoad'
import type { Load } from '@/core/loading/useLoad'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { FailureView } from '@/ui/pages/FailureView'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { RefreshScrollView } from '@/ui/pages/ScrollViews'
import { TabHeading } from '@/ui/pages/TabHeading'
import { useHeaderPadding } from '@/ui/useScreenSize'
import { Loading } from './Loading'

interface FinancePageProps {
  loaded: Load<unknown>
  log: LoadNames
  onRefresh: () => void
  children: ReactNode
}

/** The finance tab of every operator: its title, its content or why there is none. */
export function FinancePage({ loaded, log, onRefresh, children }: FinancePageProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const paddingTop = useHeaderPadding()
  const { data, failure, request, isLoading, reload } = loaded
  useFailedLoad(loaded, log)
  const hasData = data !== undefined

  if (!hasData && failure?.reason === 'refused') {
    const button = { title: texts.NO_NETWORK_BTN, onPress: reload, testID: 'try_again' }
    return (
      <NoContentScreen
        isAlert
        withScrollView
        pageTitle={texts.LOADING_ERROR}
        mainText={texts.NO_NETWORK_FIN}
        button={button}
      />
    )
  }
  if (!hasData && failure) return <FailureView failure={failure.reason} request={request} onRetry={reload} />

  return (
    <View style={[styles.page, { paddingTop }]}>
      <RefreshScrollView
        testID="finance"
        progressViewOffset={0}
        refreshing={hasData && isLoading}
        onRefresh={hasData ? onRefresh : undefined}
      >
        <TabHeading title={texts.TARIFF} />
        {hasData ? children : <Loading />}
      </RefreshScrollView>
    </View>
  )
}

const makeStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.BACKGROUND } })
