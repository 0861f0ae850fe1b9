/*
 * Shows all numbers, the saved lists and the single numbers as rows of one searchable list. A tap
 * goes through choose, which updates the local mark and the parent together, so going back needs
 * no confirmation. Administrators can also open the saved lists or make a new one from the ticked
 * numbers; both ways return through takeChange, which adjusts the choice.
 */
import { useMemo, useState } from 'react'
import { userRole } from '@/core/access/access'
import { useCompanyNumbers } from '@/core/company/useCompanyNumbers'
import type { ViaSelection } from '@/core/filters/historyFilters'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { Search } from '@/ui/fields/Search'
import { List } from '@/ui/lists/List'
import { NothingFound } from '@/ui/lists/NothingFound'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { allNumbers, NumberFilterRow } from './NumberFilterRow'
import { checkErrorListNumbers, type ListChange } from './numberLists'
import { numberRowHeight } from './NumberRow'
import { findRows, isTitle, keyOf } from './numberRows'
import { useNumberLists } from './useNumberLists'
import type { ViaFilterProps } from './ViaFilter'

/** Chooses company numbers: all, a saved list of them, or one by one. Administrators also look after the lists here. */
export function NumberFilter({ via, setVia, onLeave, ...reports }: ViaFilterProps) {
  const texts = useTexts()
  const { numbers, sims, ...company } = useCompanyNumbers()
  const lists = useNumberLists()
  const [chosen, setChosen] = useState(via)
  const [search, setSearch] = useState('')
  // The rows are found again only when the data or the search text changes, not on each tick.
  const rows = useMemo(() => findRows({ lists, numbers, sims }, search), [lists, numbers, sims, search])
  // Gates both the create button and the way to the saved lists.
  const isAdmin = userRole() === 'a'

  // Adds the total to each choice made here, so that its receiver can relate the chosen numbers to
  // it: 3 numbers and 2 sims give an allLength of 5.
  function choose(next: ViaSelection) {
    const selection = { ...next, allLength: numbers.length + sims.length }
    setChosen(selection)
    setVia(selection)
  }

  // A change without before is a new list and is chosen at once. Otherwise only the chosen list
  // matters, matched by its former name: if 'A' is chosen and becomes 'B', 'B' is chosen; if 'A'
  // is deleted, there is no after and the choice falls back to all numbers. Changes to other lists
  // leave the choice alone.
  function takeChange({ before, after }: ListChange) {
    if (!before || before.name === chosen.name) choose(after ?? allNumbers)
  }

  function openLists() {
    SceneRouter.open('lists', { ...reports, lists, onDone: takeChange })
    reports.onListsOpen?.()
  }

  // Without an id the editor treats this as a new list, which starts with the numbers ticked so
  // far.
  function createList() {
    const list = { name: '', numbers: chosen.numbers ?? [] }
    SceneRouter.open('createList', { ...reports, lists, list, onDone: takeChange })
    reports.onListEdit?.()
  }

  // Disabled while a saved list is chosen, or when checkErrorListNumbers objects to the ticked
  // numbers.
  const createButton = {
    title: texts.LISTS_VIA_NUMBER_CREATE,
    disabled: !!chosen.name || !!checkErrorListNumbers(lists, chosen.numbers ?? []),
    testID: 'create_list',
    onPress: createList,
  }
  return (
    <Page
      title={texts.HISTORY_FILTER_VIA}
      back={{ cancelLog: () => onLeave?.(chosen !== via) }}
      loaded={company}
      button={isAdmin && rows.length > 0 && createButton}
      list={
        <List
          testID="numbers"
          data={rows}
          keyOf={keyOf}
          rowHeight={row =>
            typeof row === 'object' && 'number' in row ? numberRowHeight(row.number, search) : undefined
          }
          extraData={[chosen, search]}
          renderRow={(row, index) => (
            <NumberFilterRow
              row={row}
              isFirst={index === 0}
              isLastOfSection={isTitle(rows[index + 1])}
              chosen={chosen}
              search={search}
              onChoose={choose}
              onOpenLists={isAdmin ? openLists : undefined}
            />
          )}
          header={
            <StyledPadding paddingTop={10}>
              <Search
                placeholder={texts.SEARCH_PLACEHOLDER_LIST}
                onSearch={setSearch}
                cleanSearch={() => setSearch('')}
              />
            </StyledPadding>
          }
          empty={<NothingFound />}
        />
      }
    />
  )
}
