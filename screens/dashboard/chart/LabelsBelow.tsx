import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import type { ChartProps } from './CircularChart'
import { colorsOfKinds, kinds } from './kinds'
import type { Kind } from './plan'

const order: readonly Kind[] = ['in', 'missed', 'out']

/** The labels as a list, for texts too big to stand around the rings. */
export function LabelsBelow({ counts, onPress }: ChartProps) {
  const texts = useTexts()
  const theme = useTheme()
  const colors = colorsOfKinds(theme)

  return order.map((kind, index) => {
    const count = counts[kind]
    const { icon, caption, none } = kinds[kind]
    return (
      <UniversalRow
        key={kind}
        testID={`today_${kind}`}
        leftIcon={{ name: icon, size: 30, color: count ? colors[kind] : theme.CircularChart.emptyColor }}
        leftText={texts[count ? caption : none]}
        rightText={count || undefined}
        disableBottomLine={index === order.length - 1}
        onPress={count ? () => onPress(kind) : undefined}
      />
    )
  })
}
