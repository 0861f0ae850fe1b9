import { analyticsEvent } from '@/core/analytics/events'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import type { PriceList } from './priceRows'
import { Receipt } from './Receipt'
import { SumRow } from './SumRow'

const report = () => analyticsEvent('click_tariff', 'place', 'actual')

/** What the company pays each month, as a receipt. */
export function CurrentTariff({ rows, total }: PriceList) {
  return (
    <Receipt>
      {rows.map((row, index) => (
        <SumRow
          key={index}
          {...row}
          disableBottomLine={index === rows.length - 1}
          testID="price"
          analyticsEvent={report}
        />
      ))}
      {total && (
        <>
          <HorisontalLine leftRightMargin marginTop={2} />
          <SumRow {...total} isBold disableBottomLine testID="total" analyticsEvent={report} />
        </>
      )}
    </Receipt>
  )
}
