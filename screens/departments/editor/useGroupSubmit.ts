import { Keyboard } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { minSaveTime } from '@/core/config/constants'
import { addGroup, getGroupInfo, updateGroup, type GroupFields } from '@/core/requests/departments'
import { returnTo } from '@/core/returnTo'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { forgetAnswers } from '@/core/session/answers'
import { isUnknownObject, unknownObject } from '@/core/session/checkEntity'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import { useSave } from '@/core/session/useSave'
import { store } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { groupChanges, useGroupCheck } from '../groupChanges'
import { toFields, toValues } from './groupValues'
import { mergeGroup } from './mergeGroup'
import type { GroupForm } from './useGroupForm'

/** What the button of the editor does, and where it leads. */
export function useGroupSubmit(form: GroupForm, showTop: () => void) {
  const scene = useScene()
  const check = useGroupCheck()
  const { save, isSaving } = useSave()
  const { isNew, loaded } = form
  const isWatched = () => !scene.id || SceneRouter.isOnTop(scene.id)

  async function submit() {
    Keyboard.dismiss()
    const { id = '' } = loaded
    const fields = toFields(form.values)
    const answer = await save(isNew ? addGroup(fields) : ask => update(ask, id), {
      request: isNew ? 'addgroup' : 'setgroupinfo',
      atLeast: minSaveTime,
      changes: isNew ? [] : groupChanges,
      failureText: currentTexts.ERROR_TEXT,
      isOwn: failure => isUnknownObject(failure) || codesOf(failure).every(isNumberCode),
    })
    if (!answer) return
    if (!answer.ok) {
      if (isUnknownObject(answer)) await check(id)
      else showRefusals(answer)
    } else if (isNew) finishCreation(fields, isWatched())
    else {
      report('save_group', ampEvents.SETTINGS_GROUP_SAVE)
      if (isWatched()) scene.close()
    }
  }

  async function update(ask: Ask, id: string): Promise<Answer<unknown>> {
    const newest = await ask(getGroupInfo(id))
    if (!newest.ok) return newest
    const { group } = newest.data
    if (!group) return unknownObject
    return ask(updateGroup(toFields(mergeGroup(form.values, toValues(loaded), toValues(group)), id)))
  }

  function showRefusals(failure: Failure) {
    if (failure.reason !== 'refused') return
    const codes = codesOf(failure)
    for (const code of codes) {
      crashlyticsLogMessage(`@@@ GroupEdit error ${String(code)}`)
      crashLog('GroupEdit', code)
    }
    const code = codes.findLast(isNumberCode)
    if (!code) return
    analyticsEvent('edit_group_error', 'error_type', 'num_busy')
    form.refuse({ ext: code === 'ext_exists' ? currentTexts.GROUP_ERROR_EXT : currentTexts.GROUP_ERROR_EXT_LEN })
    showTop()
    form.focusNumber()
  }

  return { submit: () => void submit(), isSaving }
}

/** One refusal comes alone, several as a list. A failure without any is none of ours. */
const codesOf = ({ error }: Failure): unknown[] => (Array.isArray(error) ? error : [error])

const isNumberCode = (code: unknown) => code === 'ext_exists' || code === 'ext_length'

function finishCreation({ co, tmd, adv }: GroupFields, isWatched: boolean) {
  amplitudeEvent(ampEvents.SETTINGS_GROUP_NEW_SAVE)
  analyticsEvent('save_new_group', {
    distr: co?.toLowerCase(),
    no_answer: nameDestination(tmd),
    impatient: adv?.st ? (adv.cb ? 'callback' : 'busy') : 'off',
  })
  if (isWatched) {
    returnTo('groups', {
      text: currentTexts.BLACK_BOX_GROUP_ADD,
      iconName: 'department_big',
      changes: groupChanges,
    })
  } else forgetAnswers(store.getState().login.ws, ...groupChanges)
}

function nameDestination(destination = '') {
  if (destination.startsWith('#')) return 'number'
  return destination.startsWith('@') ? 'onduty' : 'callback'
}
