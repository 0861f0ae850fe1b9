import { useMemo } from 'react'
import type { ShortEntry } from '@/core/utils/collections'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { chosenFirst } from './chosenFirst'
import { DepartmentPage } from './DepartmentPage'
import { PickerHint } from './PickerHint'
import type { PickerProps } from './types'
import { useDepartmentNames } from './useDepartmentNames'
import { usePick } from './usePick'

/** Picks one department. */
export function SelectGroupPage({ title, selectedKey, selectedMethod, topText }: PickerProps) {
  const texts = useTexts()
  const departments = useDepartmentNames()
  const { data } = departments
  const { rows, isChosen, hasChosen } = useMemo(() => chosenFirst(data ?? [], keyOf, selectedKey), [data, selectedKey])
  const pick = usePick(selectedMethod)

  return (
    <DepartmentPage
      title={title}
      loaded={departments}
      list={
        <SearchList
          testID="departments"
          data={rows}
          keyOf={keyOf}
          textOf={nameOf}
          placeholder={texts.GROUP}
          hint={(_search, found) => !hasChosen && found > 0 && <PickerHint text={topText} />}
          renderRow={(department, search) => (
            <ChoiceRow
              testID={`department_${department.key}`}
              title={replaceSpacesWithOne(department.value)}
              searchValue={search}
              isChosen={isChosen(department)}
              onPress={isChosen(department) ? undefined : () => pick(department.key, department.value)}
            />
          )}
        />
      }
    />
  )
}

const keyOf = ({ key }: ShortEntry) => key
const nameOf = ({ value }: ShortEntry) => value
