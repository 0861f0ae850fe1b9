import { Keyboard } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { askFirst } from '@/core/messages'
import type { AccountFields } from '@/core/requests/employees'
import { returnTo } from '@/core/returnTo'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { forgetAnswers } from '@/core/session/answers'
import type { Ask } from '@/core/session/useLoad'
import { store } from '@/core/store/store'
import { splitAccount } from '@/core/utils/screens'
import { copyText } from '@/platform/clipboard'
import { currentTexts } from '@/texts/table'
import { useEmployeeCheck } from '../card/useEmployeeCheck'
import { employeeChanges } from '../employeeChanges'
import { readNewest } from './readNewest'
import type { EmployeeForm } from './useEmployeeForm'
import { useEmployeeSave } from './useEmployeeSave'

/** What the button of the editor does, and where it leads. */
export function useAccountSubmit(form: EmployeeForm) {
  const scene = useScene()
  const check = useEmployeeCheck()
  const { saveEmployee, isSaving } = useEmployeeSave(form)
  const { fields, isNew } = form
  const isWatched = () => !scene.id || SceneRouter.isOnTop(scene.id)

  async function submit() {
    Keyboard.dismiss()
    if (isNew) await create()
    else if (fields.sipPass !== '' || (await confirmSaving())) await update()
  }

  async function create() {
    if ((await saveEmployee(fields)) === 'saved') await finishCreation(fields, isWatched())
  }

  async function update() {
    let wasThere = false
    const bringUpToDate = async (ask: Ask) => {
      const newest = await readNewest(ask, form)
      wasThere = newest.ok
      return newest
    }
    const outcome = await saveEmployee(bringUpToDate, { events: ['save_employee', ampEvents.SETTINGS_ACCOUNT_SAVE] })
    if (outcome === 'saved') scene.close()
    else if (outcome === 'gone' && !wasThere) await check(form.values.login)
    else if (outcome === 'gone' && isWatched()) showDeleted()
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

/** The new employee's way in is copied, to be sent to him. */
async function finishCreation({ rr, t, sim, e, l, pwd }: AccountFields, isWatched: boolean) {
  analyticsEvent('save_new_employee', { forward: yesNo(rr?.state), mobile: yesNo(t), sim: yesNo(sim), mail: yesNo(e) })
  amplitudeEvent(ampEvents.SETTINGS_ACCOUNT_NEW_SAVE)
  if (!isWatched) return forgetAnswers(store.getState().login.ws, ...employeeChanges)

  const { domain } = splitAccount(store.getState().auth.account ?? '')
  const access = `${l}@${domain}\n${pwd}`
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
