/*
 * Turns one entry of the number filter into its row: all numbers, a section title, a saved list or
 * a single number. The kind is found by testing the entry step by step, and a tap reports a
 * complete new selection through onChoose. Nothing is stored here; the marks follow from chosen.
 */
import type { ViaSelection } from '@/core/filters/historyFilters'
import { toggleEntry } from '@/core/utils/collections'
import { useTexts } from '@/texts/useTexts'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { NumberRow } from './NumberRow'
import type { NumberFilterRow as Row } from './numberRows'

interface NumberFilterRowProps {
  row: Row
  isFirst: boolean
  /** The thick line of the next section follows. */
  isLastOfSection: boolean
  chosen: ViaSelection
  search: string
  onChoose: (via: ViaSelection) => void
  /** For those who may change the lists. */
  onOpenLists?: () => void
}

export function NumberFilterRow(props: NumberFilterRowProps) {
  const { row, isFirst, isLastOfSection, chosen, search, onChoose, onOpenLists } = props
  const texts = useTexts()
  const { name: chosenList, numbers = [] } = chosen

  // Must be tested first: this entry is a plain string, and the 'in' checks below would throw on
  // it.
  if (row === 'all') {
    return (
      <ChoiceRow
        title={texts.HISTORY_ALL_NUMBERS}
        searchValue={search}
        isChosen={!chosenList && !numbers.length}
        disableBottomLine={isLastOfSection}
        testID="all_numbers"
        onPress={() => onChoose(allNumbers)}
      />
    )
  }
  if ('title' in row) {
    // Only the title above the saved lists becomes a button, and only when onOpenLists is given.
    const leadsToLists = onOpenLists && row.title === 'LISTS_VIA_NUMBER_LISTS'
    return (
      <>
        {!isFirst && <HorisontalLine large />}
        <CommonTitle {...(leadsToLists && { icon: { name: 'settings' }, testID: 'lists', onPress: onOpenLists })}>
          {texts[row.title]}
        </CommonTitle>
      </>
    )
  }
  if ('list' in row) {
    return (
      <ChoiceRow
        title={row.list.name}
        searchValue={search}
        isChosen={row.list.name === chosenList}
        disableBottomLine={isLastOfSection}
        testID="list"
        onPress={() => onChoose(row.list)}
      />
    )
  }
  // A chosen list also ticks its numbers here. Tapping one starts from those numbers but sets the
  // name to null, so the result is a free selection and the list itself stays as it is.
  const { name } = row.number
  return (
    <NumberRow
      number={row.number}
      searchValue={search}
      isChosen={numbers.includes(name)}
      disableBottomLine={isLastOfSection}
      onPress={() => onChoose({ name: null, numbers: toggleEntry(numbers, name) })}
    />
  )
}

/**
 * Neither a name nor numbers means no restriction. It can stand below the component because it is
 * read only on a tap, after the module has loaded.
 */
export const allNumbers: ViaSelection = { name: null, numbers: [] }
