/*
 * Shows the saved lists and opens the createList scene for the one tapped. What that scene reports
 * through onDone passes through this screen on its way back: it closes itself first and then
 * informs its own opener. The other reports are handed on as they came.
 */
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import { List } from '@/ui/lists/List'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import type { ListChange, ListReports, NumberList } from './numberLists'

export interface NamedFiltersListProps extends ListReports {
  lists: readonly NumberList[]
  /** A list has been changed or deleted; this screen is closed then. */
  onDone: (change: ListChange) => void
}

/** Leads to the editor of each saved list. */
export function NamedFiltersList({ lists, onDone, ...reports }: NamedFiltersListProps) {
  const texts = useTexts()
  const scene = useScene()

  // Given to the editor in place of the received onDone; without it this screen would stay open
  // after a change.
  function takeChange(change: ListChange) {
    scene.close()
    onDone(change)
  }

  // The editor gets all lists besides the tapped one, so it can compare names and numbers.
  function edit(list: NumberList) {
    SceneRouter.open('createList', { ...reports, lists, list, onDone: takeChange })
    // The name marks the edit of an existing list; for a new one the callback is called without
    // it.
    reports.onListEdit?.(list.name)
  }

  return (
    <Page
      title={texts.LISTS_VIA_NUMBER_EDIT_LISTS}
      back={{ cancelLog: reports.onListsLeave }}
      list={
        <List
          data={lists}
          keyOf={({ id, name }) => id ?? name}
          rowHeight={() => undefined}
          renderRow={list => (
            <UniversalRow
              leftText={list.name}
              rightIcon={{ name: 'angle_right', color: 'MIST15' }}
              nextSceneKey="createList"
              testID="edit_list"
              onPress={() => edit(list)}
            />
          )}
        />
      }
    />
  )
}
