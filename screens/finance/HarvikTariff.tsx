import { useOpened } from '@/core/analytics/useOpened'
import { useLoad } from '@/core/loading/useLoad'
import { getHarvikTariffData, type HarvikTariffInfo } from '@/core/requests/finance'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { ViewCard } from '@/ui/pages/Layout'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { TelnumLink } from '@/ui/texts/TelnumLink'
import { P } from '@/ui/texts/Typography'
import { CurrentTariff } from './CurrentTariff'
import { FinancePage } from './FinancePage'
import { describeVersion, listHarvikPrices } from './priceRows'

const log = { tag: 'HarvikTariff', step: 'HarvikTariff getHarvikTariffData' }

/** The version of the exchange that a company of the harvik family has, and what it costs. */
export function HarvikTariff() {
  const loaded = useLoad(ask => ask(getHarvikTariffData()))
  useOpened('Tariff')

  return (
    <FinancePage loaded={loaded} log={log} onRefresh={loaded.reload}>
      {loaded.data && <Version info={loaded.data.extensions} />}
    </FinancePage>
  )
}

function Version({ info }: { info: HarvikTariffInfo }) {
  const texts = useTexts()
  const { constants } = useTheme()
  const { text, hasNumber } = describeVersion(info)
  return (
    <>
      <CommonTitle paddingTop={0}>{texts.CURRENT_TARIFF_VERSION}</CommonTitle>
      <CurrentTariff {...listHarvikPrices(info)} />
      <ViewCard
        leftRightMargin
        marginTop={constants.contentPaddingLarge}
        marginBottom={constants.contentPadding}
        testID="version"
      >
        <P>{text}</P>
        {hasNumber && <TelnumLink />}
      </ViewCard>
    </>
  )
}
