import { useTexts } from '@/texts/useTexts'
import { SwiperCard } from '@/ui/popups/SwiperCard'
import { StatisticCard, type StatisticCardProps } from './StatisticCard'

/** The card of one employee alone, on a sheet of its own. */
export function StatisticCall(card: StatisticCardProps) {
  const texts = useTexts()
  return <SwiperCard name={texts.STATISTICS} content={<StatisticCard {...card} />} />
}
