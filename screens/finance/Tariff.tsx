import { useEffect, useEffectEvent } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { useLoad } from '@/core/loading/useLoad'
import { getTariffData, type TariffResponse } from '@/core/requests/finance'
import { isTappedNow } from '@/core/router/isTappedNow'
import { useAppSelector } from '@/core/store/store'
import { strReplace } from '@/core/utils/format'
import { isIos } from '@/platform/look'
import { formatPhrase } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { CurrentTariff } from './CurrentTariff'
import { FinancePage } from './FinancePage'
import { LastCharges } from './LastCharges'
import { PaymentInfo } from './PaymentInfo'
import { listPrices } from './priceRows'

const log = { tag: 'Tariff', step: 'Tariff getTariffData' }

export interface TariffProps {
  /** When the user came to the tab. */
  sceneAction?: number
  /** The list of charges has found no connection: from then on the tab loads whenever it is entered. */
  checkwifi?: boolean
}

/** What the company pays, for what, and until when its exchange works. */
export function Tariff({ sceneAction, checkwifi }: TariffProps) {
  const loaded = useLoad(ask => ask(getTariffData()))
  const { data, failure, reload } = loaded

  const enter = useEffectEvent(() => {
    if (!sceneAction) return
    logContentView('Tariff')
    amplitudeEvent(ampEvents.TARIFF)
    if (loaded.isLoading) return // the first time it loads by itself
    if (checkwifi || (failure?.reason === 'offline' && isTappedNow(sceneAction))) reload()
  })
  useEffect(() => enter(), [sceneAction])

  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'Tariff')
    reload()
  }

  return (
    <FinancePage loaded={loaded} log={log} onRefresh={refresh}>
      {data && <Content tariff={data} />}
    </FinancePage>
  )
}

function Content({ tariff }: { tariff: TariffResponse }) {
  const texts = useTexts()
  const tzo = useAppSelector(state => state.login.tzo)
  return (
    <>
      <CommonTitle paddingTop={0}>{texts.CURRENT_RATE}</CommonTitle>
      <CurrentTariff {...listPrices(tariff, tzo)} />
      <PaymentInfo status={tariff.s} />
      <CommonTitle>{texts.BILLING_DATA}</CommonTitle>
      {isIos && <HorisontalLine leftRightMargin />}
      <UniversalRow
        disableBottomLine
        leftText={formatPhrase('BILLING_DATA_INFO', strReplace(tariff.fm))}
        testID="billing"
        analyticsEvent={() => analyticsEvent('click_tariff', 'place', 'master_num')}
      />
      <HorisontalLine large leftRightMargin={isIos} />
      <LastCharges tariff={tariff} />
    </>
  )
}
