import type { CommandName } from '@/core/session/commandNames'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { ampEvents } from '@/core/analytics/ampEvents'
import { getGroupInfo } from '@/core/requests/departments'
import { SceneRouter } from '@/core/router'
import { forgetAnswers } from '@/core/session/answers'
import { useEntityCheck } from '@/core/session/useEntityCheck'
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
