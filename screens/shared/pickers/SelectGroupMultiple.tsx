import { memo, useCallback, useState } from 'react'
import { useHandBack } from '@/core/router/scene'
import type { ShortEntry } from '@/core/utils/collections'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { DepartmentPage } from './DepartmentPage'
import type { GroupsPickerProps } from './types'
import { useDepartmentNames } from './useDepartmentNames'

/** Picks any number of departments; the picker stays open. */
export function SelectGroupMultiple({ title, selectedGroupsInitial = [], selectedMethod }: GroupsPickerProps) {
  const texts = useTexts()
  const departments = useDepartmentNames()
  const [chosen, choose] = useState(selectedGroupsInitial)
  const toggle = useCallback((department: ShortEntry) => choose(now => toggleIn(now, department)), [])

  // Not with every tick: the page below would be drawn again each time.
  useHandBack(() => selectedMethod([...chosen]))

  return (
    <DepartmentPage
      title={title}
      loaded={departments}
      list={
        <SearchList
          testID="departments"
          data={departments.data ?? []}
          keyOf={({ key }) => key}
          textOf={nameOf}
          placeholder={texts.GROUP}
          extraData={chosen}
          hint={
            <ChoiceRow
              isTick
              testID="no_department"
              title={texts.WITHOUT_GROUPS}
              isChosen={chosen.length === 0}
              onPress={() => choose([])}
            />
          }
          renderRow={(department, search) => (
            <DepartmentTick
              department={department}
              search={search}
              isChosen={isIn(chosen, department)}
              onPress={toggle}
            />
          )}
        />
      }
    />
  )
}

const nameOf = ({ value }: ShortEntry) => value
const isIn = (chosen: readonly ShortEntry[], { key }: ShortEntry) => chosen.some(entry => entry.key === key)

const toggleIn = (chosen: readonly ShortEntry[], department: ShortEntry) =>
  isIn(chosen, department) ? chosen.filter(({ key }) => key !== department.key) : [...chosen, department]

interface DepartmentTickProps {
  department: ShortEntry
  search: string
  isChosen: boolean
  /** Stays the same from one drawing to the next, or all rows are drawn again with every tick. */
  onPress: (department: ShortEntry) => void
}

const DepartmentTick = memo(function DepartmentTick({ department, search, isChosen, onPress }: DepartmentTickProps) {
  return (
    <ChoiceRow
      isTick
      testID={`department_${department.key}`}
      title={replaceSpacesWithOne(department.value)}
      searchValue={search}
      isChosen={isChosen}
      onPress={() => onPress(department)}
    />
  )
})
