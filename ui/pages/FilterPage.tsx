/*
 * Draws a page with a radio group of call types, a dividing line and whatever further choices the
 * caller passes in. It keeps no state of its own: a press on a row only reports the type through
 * `onChoose`, and the mark moves once the parent renders again with a new `chosen`. Resetting sits
 * in the header's right slot, applying on the page's main button, and both just call back to the
 * parent.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from '../icons/icons'
import { ChoiceRow } from '../rows/ChoiceRow'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { NavButton } from './NavButton'
import { Page } from './Page'

interface FilterPageProps<Type extends string> {
  /** The kinds of calls to choose one from. */
  types: readonly { type: Type; title: string; icon?: Icon }[]
  /**
   * Compared with each row's type by `===`, so a value that isn't among `types` leaves all rows
   * unmarked.
   */
  chosen: Type
  onChoose: (type: Type) => void
  /** Something is left out: the filter can be dropped. */
  isSet: boolean
  onReset: () => void
  onApply: () => void
  cancelLog?: () => void
  /** Whatever else there is to choose. */
  children: ReactNode
}

/** Chooses which calls count. Nothing happens to them before the choice is applied. */
export function FilterPage<Type extends string>(props: FilterPageProps<Type>) {
  const { types, chosen, onChoose, isSet, onReset, onApply, cancelLog, children } = props
  const texts = useTexts()
  const { colors } = useTheme()

  // Stays in its place when there is nothing to reset and merely changes colour and ignores
  // presses.
  const drop = (
    <NavButton
      right
      title={texts.DROP}
      textColor={isSet ? colors.ERROR : colors.MIST30}
      disabled={!isSet}
      testID="reset_filter"
      onPress={onReset}
    />
  )
  return (
    <Page
      title={texts.FILTERS}
      back={{ title: texts.CANCEL, cancelLog }}
      right={drop}
      button={{ title: texts.HISTORY_FILTER_USE, testID: 'apply_filter', onPress: onApply }}
    >
      <View role="radiogroup" aria-label={texts.FILTERS}>
        {types.map(({ type, title, icon }) => (
          <ChoiceRow
            key={type}
            title={title}
            leftIcon={icon}
            isChosen={type === chosen}
            disableBottomLine={type === types.at(-1)?.type}
            testID={`call_type_${type}`}
            onPress={() => onChoose(type)}
          />
        ))}
      </View>
      <HorisontalLine large />
      {children}
    </Page>
  )
}
