import { Keyboard } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { forgetAnswers } from '@/core/exchange/answers'
import { isUnknownObject, unknownObject } from '@/core/loading/checkEntity'
import { returnTo } from '@/core/loading/returnTo'
import { SceneRouter } from '@/core/router'
import { askFirst } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'
import { useDomain } from '@/core/store/useDomain'
import { copyText } from '@/platform/clipboard'
import { currentTexts } from '@/texts/table'
import { useEmployeeCheck } from '../card/useEmployeeCheck'
import { employeeChanges } from '../employeeChanges'
import { toNewLogin, type EmployeeValues } from './employeeValues'
import { changeEmployee, createEmployee } from './saveEmployee'
import type { EmployeeForm } from './useEmployeeForm'
import { useEmployeeSave } from './useEmployeeSave'

/** What the button of the editor does, and where it leads. */
export function useAccountSubmit(form: EmployeeForm) {
  const scene = useScene()
  const domain = useDomain()
  const check = useEmployeeCheck()
  const { saveEmployee, isSaving } = useEmployeeSave(form)
  const { values, preValues: opened = values, isNew, isStored } = form

  async function submit() {
    Keyboard.dismiss()
    if (isStored && values.sipPass === null && opened.sipPass !== null && !(await confirmSaving())) return
    const answer = await (isStored
      ? saveEmployee(ask => changeEmployee(ask, form), { events: ['save_employee', ampEvents.SETTINGS_ACCOUNT_SAVE] })
      : saveEmployee(ask => createEmployee(ask, form)))
    if (answer?.ok) await finish(isStored ? form.login : String(answer.data))
    else if (answer === unknownObject) await check(form.login)
    else if (answer && isUnknownObject(answer) && scene.isOnTop()) showDeleted()
  }

  /** The user stays when he has gone on with something. */
  async function finish(login: string) {
    const isDone = form.keepSaved(values, { login }) && scene.isOnTop()
    if (!isStored) reportCreation(values)
    if (isDone && isNew) await showAddition(`${toNewLogin(login)}@${domain}\n${values.pass}`)
    else if (isDone) scene.close()
    else if (!isStored) forgetAnswers(store.getState().login.ws, ...employeeChanges)
  }

  return { submit: () => void submit(), isSaving }
}

const confirmSaving = () =>
  askFirst({
    title: currentTexts.SIP_PASSWORD_ALERT_TITLE,
    text: currentTexts.SIP_PASSWORD_ALERT_TEXT,
    icon: { name: 'warning' },
    confirm: currentTexts.SAVE,
  })

const yesNo = (value: unknown) => (value ? 'true' : 'false')

function reportCreation({ forwarding, phone, sim, email }: EmployeeValues) {
  analyticsEvent('save_new_employee', {
    forward: yesNo(forwarding.state),
    mobile: yesNo(phone),
    sim: yesNo(sim),
    mail: yesNo(email),
  })
  amplitudeEvent(ampEvents.SETTINGS_ACCOUNT_NEW_SAVE)
}

/** The new employee's way in is copied, to be sent to him. */
async function showAddition(access: string) {
  if ((await copyText(access)) || (await offerCopy(access))) {
    return returnTo('accounts', {
      text: currentTexts.BLACK_BOX_ACCOUNT_ADD,
      iconName: 'staff',
      changes: employeeChanges,
    })
  }
  forgetAnswers(store.getState().login.ws, ...employeeChanges)
  SceneRouter.jump('accounts')
}

/** Some browsers copy only right after a tap. Answers whether it has been copied. */
async function offerCopy(access: string): Promise<boolean> {
  const isWanted = await askFirst({
    text: access.replace('\n', '{br}'),
    icon: { name: 'staff' },
    confirm: currentTexts.HISTORY_CARD_COPY,
    cancel: currentTexts.CLOSE,
  })
  return isWanted && ((await copyText(access)) || offerCopy(access))
}

function showDeleted() {
  forgetAnswers(store.getState().login.ws, ...employeeChanges)
  SceneRouter.jump('deletedContent', {
    isSuccess: false,
    titleText: currentTexts.ACCOUNTS_SUCCESS_DELETE,
    text: currentTexts.ACCOUNTS_SUCCESS,
    linkPath: 'accounts',
    screen: 'accounts',
  })
}
