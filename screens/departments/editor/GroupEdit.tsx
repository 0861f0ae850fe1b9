import { ampEvents } from '@/core/analytics/ampEvents'
import { useOpened } from '@/core/analytics/useOpened'
import { useSnapshot } from '@/core/loading/useLoad'
import { getGroupInfo, type GroupInfo } from '@/core/requests/departments'
import { getAvailableExtension } from '@/core/requests/employees'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { useCallerServices } from '../patience/useCallerServices'
import { GroupForm } from './GroupForm'
import { findFirstOrder } from './groupValues'

export interface GroupEditProps {
  groupId: string
}

export type GroupAddProps = Pick<GroupInfo, 'algorithms' | 'isManager'>

/** Changes a department, from what the exchange knows of it when the editor opens. */
export function GroupEdit({ groupId }: GroupEditProps) {
  const texts = useTexts()
  const loaded = useSnapshot(getGroupInfo(groupId))
  const group = loaded.data?.group
  useOpening()

  if (group) return <GroupForm title={texts.GROUP_EDIT_TITLE} loaded={group} />
  return <Page title={texts.GROUP_EDIT_TITLE} back={{ title: texts.CANCEL }} loaded={{ ...loaded, data: group }} />
}

/** Makes a new department, with an internal number that is free. */
export function GroupAdd({ algorithms, isManager }: GroupAddProps) {
  const texts = useTexts()
  const loaded = useSnapshot(getAvailableExtension())
  useOpening()

  if (loaded.data !== undefined) {
    const template = { ext: loaded.data[0], co: findFirstOrder(algorithms), algorithms, isManager }
    return <GroupForm title={texts.GROUP_ADD_TITLE} loaded={template} />
  }
  return <Page title={texts.GROUP_ADD_TITLE} back={{ title: texts.CANCEL }} loaded={loaded} />
}

function useOpening() {
  useCallerServices() // known by the time that somebody asks for them
  useOpened('Settings GroupEdit', ampEvents.SETTINGS_GROUP_EDIT)
}
