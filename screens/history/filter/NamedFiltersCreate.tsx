/*
 * Serves both for creating and for editing a list of numbers; the id of the given list decides
 * which. A new list shows just its name, because its numbers were chosen beforehand, while an
 * existing one also shows the search, the numbers to tick and the delete button. The name, the
 * ticks and the saving are handled by useListEditor, and the screen only displays them and passes
 * input on.
 */
import { useState } from 'react'
import { useCompanyNumbers } from '@/core/company/useCompanyNumbers'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { Input } from '@/ui/fields/Input'
import { Search } from '@/ui/fields/Search'
import { List } from '@/ui/lists/List'
import { StyledPadding } from '@/ui/pages/Layout'
import { NavButton } from '@/ui/pages/NavButton'
import { Page } from '@/ui/pages/Page'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { P } from '@/ui/texts/Typography'
import { UniversalH2 } from '@/ui/texts/UniversalH2'
import { searchNumbers, type ListChange, type ListReports, type NumberList } from './numberLists'
import { NumberRow, numberRowHeight } from './NumberRow'
import { useListEditor } from './useListEditor'

const LONGEST_NAME = 70

export interface NamedFiltersCreateProps extends ListReports {
  /** All lists: no two of them have the same name or the same numbers. */
  lists: readonly NumberList[]
  /** The one to change; without an id, the beginning of a new one. */
  list: NumberList
  /** The exchange has saved or deleted the list; this screen is closed then. */
  onDone: (change: ListChange) => void
}

/** Names the chosen numbers as a new list; changes or deletes a list that there is already. */
export function NamedFiltersCreate(props: NamedFiltersCreateProps) {
  const texts = useTexts()
  const { colors } = useTheme()
  // Both kinds are joined into one list below, and a row is ticked when its name is among the
  // chosen ones.
  const { numbers, sims } = useCompanyNumbers()
  // Gets all props, so the editor can compare with the other lists, send the reports and call
  // onDone.
  const editor = useListEditor(props)
  // Narrows the visible rows only. The editor does not know the search text, so numbers hidden by
  // a search keep their ticks.
  const [search, setSearch] = useState('')
  // A missing id and an empty one both mean a new list.
  const isNew = !props.list.id
  // While isWriting is set, the name field, the back button and the delete button are disabled and
  // the save button shows that it is loading.
  const { isWriting, chosen } = editor

  // Built in either case but handed to the page only for an existing list.
  const deleteButton = (
    <NavButton
      right
      title={texts.DELETE}
      textColor={colors.ERROR}
      disabled={isWriting}
      isOpacity={isWriting}
      testID="delete_list"
      onPress={editor.remove}
    />
  )
  // Passed as the header of the list of numbers. For a new list there are no rows, so this form is
  // the whole content.
  const form = (
    <StyledPadding paddingTop={10}>
      {isNew && <P bottom={20}>{texts.LISTS_VIA_NUMBER_INFO}</P>}
      <UniversalH2>{texts.LISTS_VIA_NUMBER_NAME}</UniversalH2>
      <Input
        testID="list_name"
        accessibilityLabel={texts.LISTS_VIA_NUMBER_NAME}
        placeholder={texts.LISTS_VIA_NUMBER_PLACEHOLDER}
        maxLength={LONGEST_NAME}
        value={editor.name}
        error={editor.nameError}
        disable={isWriting}
        onChangeText={editor.rename}
      />
      {!isNew && (
        <>
          <CommonTitle disableLeftRightPadding>{texts.PHONES}</CommonTitle>
          <Search
            placeholder={texts.SEARCH_NUMBER_PLACEHOLDER}
            onSearch={setSearch}
            cleanSearch={() => setSearch('')}
          />
        </>
      )}
    </StyledPadding>
  )
  return (
    <Page
      title={isNew ? texts.LISTS_VIA_NUMBER_HEADER : texts.LISTS_VIA_NUMBER_EDIT_LIST}
      back={{ title: texts.CANCEL, disabled: isWriting, cancelLog: editor.cancelLog }}
      right={!isNew && deleteButton}
      button={{
        title: isNew ? texts.LISTS_VIA_NUMBER_CREATE : texts.SAVE,
        disabled: !!editor.nameError,
        loading: isWriting,
        testID: 'save_list',
        onPress: editor.save,
      }}
      list={
        <List
          testID="list_numbers"
          data={isNew ? [] : searchNumbers([...numbers, ...sims], search)}
          keyOf={({ name }) => name}
          rowHeight={number => numberRowHeight(number, search)}
          extraData={[chosen, search]}
          renderRow={number => (
            <NumberRow
              number={number}
              searchValue={search}
              isChosen={chosen.includes(number.name)}
              onPress={() => editor.toggle(number.name)}
            />
          )}
          header={form}
        />
      }
    />
  )
}
