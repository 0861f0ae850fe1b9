import { useEffect, useMemo, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useLoad } from '@/core/loading/useLoad'
import { getChangesHistoryData, type Charge } from '@/core/requests/finance'
import { SceneRouter } from '@/core/router'
import { isIos } from '@/platform/look'
import { network } from '@/platform/network'
import { useTexts } from '@/texts/useTexts'
import { List } from '@/ui/lists/List'
import { SectionHeader } from '@/ui/lists/SectionHeader'
import { BottomView } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { ChargeRow } from './ChargeRow'
import { flattenCharges, groupCharges } from './charges'
import { LoadingOperationHistory } from './Loading'

/** They fill the screen. Thousands of others are put in order once these are seen. */
const FIRST_CHARGES = 14
const SEEN_AFTER_MS = 300

const log = { tag: 'OperationsHistory', step: 'OperationsHistory getChangesHistoryData' }

type Row = { day: string } | { charge: Charge; key: string; isLastOfDay: boolean }

/** All charges of the company under the days on which they were made. */
export function OperationsHistory() {
  const texts = useTexts()
  const loaded = useLoad(ask => ask(getChangesHistoryData()))

  useOpened('OperationsHistory', ampEvents.TARIFF_OPERATION_HISTORY)

  async function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'OperationsHistory')
    const { isConnected } = await network.check()
    if (isConnected === false) SceneRouter.jump('tariff', { sceneAction: Date.now(), checkwifi: true })
    else loaded.reload()
  }

  return (
    <Page
      title={texts.OPERATION_HISTORY}
      back={{ action: 'tariff' }}
      loaded={loaded}
      log={log}
      placeholder={<LoadingOperationHistory />}
      list={<Charges charges={loaded.data ?? []} isLoading={loaded.isLoading} onRefresh={() => void refresh()} />}
    />
  )
}

interface ChargesProps {
  charges: readonly Charge[]
  isLoading: boolean
  onRefresh: () => void
}

function Charges({ charges, isLoading, onRefresh }: ChargesProps) {
  const [ready, setReady] = useState<readonly Charge[]>(() => charges.slice(0, FIRST_CHARGES))
  const rows = useMemo(() => toRows(ready), [ready])

  useEffect(() => {
    const soon = setTimeout(() => setReady(charges), SEEN_AFTER_MS)
    return () => clearTimeout(soon)
  }, [charges])

  return (
    <List
      testID="charges"
      data={rows}
      keyOf={row => ('day' in row ? row.day : row.key)}
      isSticky={row => 'day' in row}
      refreshing={isLoading}
      onRefresh={onRefresh}
      footer={<BottomView bottom={20} />}
      renderRow={(row, index) =>
        'day' in row ? (
          <SectionHeader onlyTitle={row.day} disableBottomLine={!isIos} />
        ) : (
          <>
            <ChargeRow charge={row.charge} disableBottomLine={row.isLastOfDay} />
            {row.isLastOfDay && <HorisontalLine large={index < rows.length - 1} leftRightMargin={isIos} />}
          </>
        )
      }
    />
  )
}

const toRows = (charges: readonly Charge[]): Row[] =>
  groupCharges(flattenCharges(charges)).flatMap(({ day, charges: ofDay }) => [
    { day },
    ...ofDay.map((charge, index) => ({
      charge,
      key: `${day} ${index}`,
      isLastOfDay: index === ofDay.length - 1,
    })),
  ])
