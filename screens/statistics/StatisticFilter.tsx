import { useState } from 'react'
import type { ViaSelection } from '@/core/filters/historyFilters'
import { getTypes, STATISTIC_CALLS_DIRECTION_ALL, type CallsDirection } from '@/core/filters/statisticFilters'
import { useScene } from '@/core/router/scene'
import { INITIAL_STATE } from '@/core/store/slices/history'
import { useTexts } from '@/texts/useTexts'
import { FilterPage } from '@/ui/pages/FilterPage'
import { NumbersRow } from './NumbersRow'

export interface StatisticFilterProps {
  callsDirection: CallsDirection
  via?: ViaSelection
  /** Gets the choice once the user applies it. */
  setFilter: (direction: CallsDirection, via: ViaSelection) => void
}

/** Chooses a direction of calls and company numbers for whoever has opened it. */
export function StatisticFilter({ callsDirection, via = INITIAL_STATE.via, setFilter }: StatisticFilterProps) {
  const texts = useTexts()
  const scene = useScene()
  const [direction, setDirection] = useState(callsDirection)
  const [numbers, setNumbers] = useState(via)
  const isSet = direction !== STATISTIC_CALLS_DIRECTION_ALL || !!numbers.name || !!numbers.numbers?.length

  function reset() {
    setDirection(STATISTIC_CALLS_DIRECTION_ALL)
    setNumbers(INITIAL_STATE.via)
  }
  function apply() {
    setFilter(direction, numbers)
    scene.close()
  }

  return (
    <FilterPage
      types={getTypes(texts)}
      chosen={direction}
      onChoose={setDirection}
      isSet={isSet}
      onReset={reset}
      onApply={apply}
    >
      <NumbersRow via={numbers} setVia={setNumbers} />
    </FilterPage>
  )
}
