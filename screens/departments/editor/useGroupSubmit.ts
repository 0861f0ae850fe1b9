/*
 * Saves the department form and decides what follows from the answer. A submit runs changeGroup or
 * createGroup inside `save`; success goes on to `finish`, a department that is unknown by now to
 * the check, and other failures to `showRefusals`. The form is the state they share: it supplies
 * the versions to merge, loses a refused member, and takes back the errors of the number field.
 */
import { Keyboard } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { crashLog, crashlyticsLogMessage } from '@/core/analytics/crashLog'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { minSaveTime } from '@/core/config/constants'
import { forgetAnswers } from '@/core/exchange/answers'
import type { Ask, Failure } from '@/core/exchange/types'
import { isUnknownObject } from '@/core/loading/checkEntity'
import { returnTo } from '@/core/loading/returnTo'
import { useSave } from '@/core/loading/useSave'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { groupChanges, useGroupCheck } from '../groupChanges'
import { removeMember } from '../members/splitMembers'
import { toFields, type FieldsToSend } from './groupValues'
import { changeGroup, createGroup } from './saveGroup'
import type { GroupForm } from './useGroupForm'

/** What the button of the editor does, and where it leads. */
export function useGroupSubmit(form: GroupForm, showTop: () => void) {
  const scene = useScene()
  const check = useGroupCheck()
  const { save, isSaving } = useSave()
  // These belong to the render in which the button was pressed. `finish` hands the same `values`
  // to `keepSaved`, so what is kept as saved is what was sent, even if the user has typed on
  // meanwhile.
  const { isStored, values, preValues: opened = values, versions, loaded } = form

  async function submit() {
    Keyboard.dismiss()
    const attempt = async (ask: Ask) => {
      const answer = await (isStored ? changeGroup(ask, versions, loaded.id) : createGroup(ask, values, opened))
      // The refused member leaves the form, so that the next attempt goes without him. The answer
      // is passed on unchanged.
      if (!answer.ok && answer.words) form.handleChange(removeMember(values.members, answer.details), 'members')
      return answer
    }
    // A new department names no `changes` here because `finish` sees to them: they go along with
    // returnTo, or the stored answers are forgotten.
    const answer = await save(attempt, {
      request: isStored ? 'setgroupinfo' : 'addgroup',
      atLeast: minSaveTime,
      changes: isStored ? groupChanges : [],
      mayChange: groupChanges,
      onLost: form.keepSent,
      failureText: currentTexts.ERROR_TEXT,
      // One foreign code is enough to make this false, as in a list of ext_exists and something
      // else. A failure without an error gives a list holding undefined, which is false too.
      isOwn: failure => isUnknownObject(failure) || codesOf(failure).every(isNumberCode),
    })
    if (answer?.ok) finish()
    else if (answer && isUnknownObject(answer)) await check(loaded.id ?? '')
    else if (answer) showRefusals(answer)
  }

  /** The user stays when he has gone on with something. */
  function finish() {
    // `keepSaved` has to stand first: behind `isOnTop` it would be skipped whenever another scene
    // covers the editor.
    const isDone = form.keepSaved(values) && scene.isOnTop()
    if (isStored) {
      report('save_group', ampEvents.SETTINGS_GROUP_SAVE)
      if (isDone) scene.close()
    } else {
      reportCreation(toFields(values))
      if (isDone) showAddition()
      else forgetAnswers(store.getState().login.ws, ...groupChanges)
    }
  }

  function showRefusals(failure: Failure) {
    if (failure.reason !== 'refused') return
    const codes = codesOf(failure)
    for (const code of codes) {
      crashlyticsLogMessage(`@@@ GroupEdit error ${String(code)}`)
      crashLog('GroupEdit', code)
    }
    // With several number codes the last one chooses the message: ext_length followed by
    // ext_exists shows GROUP_ERROR_EXT. Without a number code the form gets no error here.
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

/**
 * `cb` counts only while `st` is on, so options that are off are reported as 'off' whatever else
 * they hold.
 */
function reportCreation({ co, tmd, adv }: FieldsToSend) {
  amplitudeEvent(ampEvents.SETTINGS_GROUP_NEW_SAVE)
  analyticsEvent('save_new_group', {
    distr: co.toLowerCase(),
    no_answer: nameDestination(tmd),
    impatient: adv.st ? (adv.cb ? 'callback' : 'busy') : 'off',
  })
}

const showAddition = () =>
  returnTo('groups', { text: currentTexts.BLACK_BOX_GROUP_ADD, iconName: 'department_big', changes: groupChanges })

function nameDestination(destination = '') {
  if (destination.startsWith('#')) return 'number'
  return destination.startsWith('@') ? 'onduty' : 'callback'
}
