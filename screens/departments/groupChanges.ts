import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { forgetAnswers } from '@/core/exchange/answers'
import type { CommandName } from '@/core/exchange/commandNames'
import { useEntityCheck } from '@/core/loading/useEntityCheck'
import { getGroupInfo } from '@/core/requests/departments'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'

/** Commands whose answers name departments, or count them. */
export const groupChanges: readonly CommandName[] = [
  'groups',
  'groupinfo',
  'domaininfo',
  'telnums',
  'telnuminfo',
  'userinfo',
]

/** The list loads again whenever the user comes back to it. */
export function showGroups() {
  forgetAnswers(store.getState().login.ws, 'groups')
  if (SceneRouter.currentScene === 'groups') return
  SceneRouter.jump('groups')
  amplitudeEvent(ampEvents.SETTINGS_GROUPS)
}

/** Makes sure that a department still exists. One that is gone leads back to the list of the others. */
export const useGroupCheck = () =>
  useEntityCheck({ command: getGroupInfo, field: 'group', goneText: 'GROUP_NOT_AVAILABLE', onGone: showGroups })
