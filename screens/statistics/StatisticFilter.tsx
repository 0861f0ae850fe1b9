import { useState } from 'react'
import { View } from 'react-native'
import type { ViaSelection } from '@/core/filters/historyFilters'
import { getTypes, STATISTIC_CALLS_DIRECTION_ALL, type CallsDirection } from '@/core/filters/statisticFilters'
import { useScene } from '@/core/router/scene'
import { INITIAL_STATE } from '@/core/store/slices/history'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { NavButton } from '@/ui/NavButton'
import { Page } from '@/ui/Page'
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
  const { colors } = useTheme()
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

  const drop = (
    <NavButton
      right
      title={texts.DROP}
      textColor={isSet ? colors.ERROR : colors.MIST30}
      disabled={!isSet}
      testID="reset_filter"
      onPress={reset}
    />
  )
  return (
    <Page
      title={texts.FILTERS}
      back={{ title: texts.CANCEL }}
      right={drop}
      button={{ title: texts.HISTORY_FILTER_USE, testID: 'apply_filter', onPress: apply }}
    >
      <View role="radiogroup" aria-label={texts.FILTERS}>
        {getTypes(texts).map(({ type, title, icon }, index, all) => (
          <ChoiceRow
            key={type}
            title={title}
            leftIcon={icon}
            isChosen={type === direction}
            disableBottomLine={index === all.length - 1}
            testID={`direction_${type}`}
            onPress={() => setDirection(type)}
          />
        ))}
      </View>
      <HorisontalLine large />
      <NumbersRow via={numbers} setVia={setNumbers} />
    </Page>
  )
}
