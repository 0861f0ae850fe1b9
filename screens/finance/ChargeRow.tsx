import { useAppSelector } from '@/core/store/store'
import type { Charge } from '@/core/requests/finance'
import { useTexts } from '@/texts/useTexts'
import { describeCharge } from './charges'
import { SumRow } from './SumRow'

interface ChargeRowProps {
  charge: Charge
  small?: string
  disableBottomLine?: boolean
  analyticsEvent?: () => void
}

export function ChargeRow({ charge, ...row }: ChargeRowProps) {
  const texts = useTexts()
  const tzo = useAppSelector(state => state.login.tzo)
  const { text, ...rest } = describeCharge(charge, tzo)
  return <SumRow {...row} {...rest} name={text} currency={texts.R} testID="charge" />
}
