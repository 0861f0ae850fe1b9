/*
 * Lists the departments below an extra first row for everybody and passes a tap to setVia at once,
 * so there is no separate confirmation. The choice is also kept in local state, which moves the
 * mark without waiting for a new via.
 */
import { useState } from 'react'
import { useDepartments } from '@/core/company/useDepartments'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import type { ViaFilterProps } from './ViaFilter'

/** Chooses one department, or everybody. */
export function DepartmentFilter({ via, setVia, onLeave }: ViaFilterProps) {
  const texts = useTexts()
  const { departments, ...answer } = useDepartments()
  const [chosen, setChosen] = useState(via)
  const everybody = { id: '', name: texts.ALL_EMPLOYEE }

  return (
    <Page
      title={texts.GROUP}
      back={{ cancelLog: () => onLeave?.(chosen !== via) }}
      loaded={answer}
      list={
        <SearchList
          data={[everybody, ...departments]}
          keyOf={({ id }) => id}
          textOf={({ name }) => name}
          placeholder={texts.GROUP}
          extraData={chosen}
          renderRow={({ id, name }, search) => (
            <ChoiceRow
              title={name}
              searchValue={search}
              isChosen={id === (chosen.id ?? '')}
              testID={`department_${id}`}
              onPress={() => {
                // Everybody has the empty id and gives { id: '', name: null }, so code that tests
                // the name or the id sees no filter; a department keeps both values.
                const next = { id, name: id ? name : null }
                setChosen(next)
                setVia(next)
              }}
            />
          )}
        />
      }
    />
  )
}
