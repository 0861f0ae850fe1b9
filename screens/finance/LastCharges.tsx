import { analyticsEvent } from '@/core/analytics/events'
import type { TariffResponse } from '@/core/requests/finance'
import { SceneRouter } from '@/core/router'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { BottomView } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { ChargeRow } from './ChargeRow'
import { dayOf, flattenCharges } from './charges'

const SHOWN = 3

/** The latest charges, and the way to all of them. */
export function LastCharges({ tariff }: { tariff: TariffResponse }) {
  const texts = useTexts()
  const { ch, tch: count = 0 } = tariff
  const shown = count > 0 ? flattenCharges(ch).slice(0, SHOWN) : []
  const report = (place: string) => analyticsEvent('click_tariff', 'place', place)

  function openAll() {
    report('operations')
    SceneRouter.open('operationsHistory')
  }

  return (
    <>
      <CommonTitle>{texts.OPERATION_HISTORY}</CommonTitle>
      {isIos && <HorisontalLine leftRightMargin />}
      {count === 0 && <UniversalRow disableBottomLine leftText={texts.NO_OPERATION_HISTORY} />}
      {shown.map((charge, index) => (
        <ChargeRow
          key={index}
          charge={charge}
          small={dayOf(charge)}
          analyticsEvent={() => report('separate_operation')}
        />
      ))}
      {count > SHOWN && (
        <UniversalRow
          leftText={texts.ALL_OPERATION_HISTORY}
          rightText={String(count)}
          rightIcon={{ name: 'angle_right', size: 30, color: 'MIST15' }}
          nextSceneKey="operationsHistory"
          disableBottomLine
          testID="all_operations"
          onPress={openAll}
        />
      )}
      <BottomView bottom={20} />
    </>
  )
}
