import { useState } from 'react'
import type { ShortEntry } from '@/core/utils/collections'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { SearchList } from '@/ui/SearchList'
import { DepartmentPage } from './DepartmentPage'
import type { GroupsPickerProps } from './types'
import { useDepartments } from './useDepartments'

/** Picks any number of departments; the picker stays open. */
export function SelectGroupMultiple({ title, selectedGroupsInitial = [], selectedMethod }: GroupsPickerProps) {
  const texts = useTexts()
  const departments = useDepartments()
  const [chosen, setChosen] = useState(selectedGroupsInitial)
  const isChosen = ({ key }: ShortEntry) => chosen.some(entry => entry.key === key)

  function choose(next: ShortEntry[]) {
    setChosen(next)
    selectedMethod(next)
  }
  const toggle = (department: ShortEntry) =>
    choose(isChosen(department) ? chosen.filter(({ key }) => key !== department.key) : [...chosen, department])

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
            <ChoiceRow
              isTick
              testID={`department_${department.key}`}
              title={replaceSpacesWithOne(department.value)}
              searchValue={search}
              isChosen={isChosen(department)}
              onPress={() => toggle(department)}
            />
          )}
        />
      }
    />
  )
}

const nameOf = ({ value }: ShortEntry) => value
