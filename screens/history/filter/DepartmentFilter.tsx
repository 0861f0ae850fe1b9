import { useState } from 'react'
import { useTexts } from '@/texts/useTexts'
import { StyledPadding } from '@/ui/Layout'
import { LeftBackButton } from '@/ui/LeftBackButton'
import { List } from '@/ui/List'
import { NothingFound } from '@/ui/NothingFound'
import { Search } from '@/ui/Search'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { FilterScreen } from './FilterScreen'
import { isNamed } from './numberLists'
import { useDepartments } from './useDepartments'
import type { ViaFilterProps } from './ViaFilter'

/** Chooses one department, or everybody. */
export function DepartmentFilter({ via, setVia, onLeave }: ViaFilterProps) {
  const texts = useTexts()
  const departments = useDepartments()
  const [chosen, setChosen] = useState(via)
  const [search, setSearch] = useState('')
  const everybody = { id: '', name: texts.ALL_EMPLOYEE }

  return (
    <FilterScreen
      header={{ title: texts.GROUP, leftIcon: <LeftBackButton cancelLog={() => onLeave?.(chosen !== via)} /> }}
    >
      <List
        data={[everybody, ...departments].filter(({ name }) => isNamed(name, search))}
        keyOf={({ id }) => id}
        rowHeight={() => undefined}
        extraData={[chosen, search]}
        renderRow={({ id, name }) => (
          <ChoiceRow
            title={name}
            searchValue={search}
            isChosen={id === (chosen.id ?? '')}
            testID={`department_${id}`}
            onPress={() => {
              const next = { id, name: id ? name : null }
              setChosen(next)
              setVia(next)
            }}
          />
        )}
        header={
          <StyledPadding paddingTop={10}>
            <Search placeholder={texts.GROUP} onSearch={setSearch} cleanSearch={() => setSearch('')} />
          </StyledPadding>
        }
        empty={<NothingFound />}
      />
    </FilterScreen>
  )
}
