import { viaText } from '@/core/company/viaText'
import type { ViaSelection } from '@/core/filters/historyFilters'
import { SceneRouter, type SceneProps } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'

interface NumbersRowProps {
  via: ViaSelection
  /** Gets each new choice at once. */
  setVia: (via: ViaSelection) => void
  onOpen?: () => void
  /** For the work on lists that begins there. */
  reports?: Omit<SceneProps['statisticViaFilter'], 'via' | 'setVia'>
}

/** Leads to the choice of company numbers. */
export function NumbersRow({ via, setVia, onOpen, reports }: NumbersRowProps) {
  const texts = useTexts()

  function open() {
    SceneRouter.open('statisticViaFilter', { ...reports, via, setVia })
    onOpen?.()
  }
  return (
    <UniversalRow
      leftText={texts.HISTORY_FILTER_VIA}
      rightText={viaText(via)}
      rightTextWidth={150}
      rightIcon={{ name: 'angle_right', color: 'MIST15' }}
      nextSceneKey="statisticViaFilter"
      disableBottomLine
      testID="choose_numbers"
      onPress={open}
    />
  )
}
