import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import type { AccountRecord } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { linkedIcon } from '@/ui/icons/icons'
import { NothingFound } from '@/ui/lists/NothingFound'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { FaintRow } from '@/ui/rows/FaintRow'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import type { SimCardProps } from './SimCard'
import { modeOf } from './simMode'
import { useSimEditor } from './useSimEditor'

export interface SimCardEditProps extends SimCardProps {
  /** The card is switched off: it is switched on by giving it to somebody. */
  onSim?: boolean
}

/** Gives a SIM card to the company or to one of its people. */
export function SimCardEdit({ phone, title, abc, onSim = false }: SimCardEditProps) {
  const texts = useTexts()
  const { loaded, choice, choose, isChanged, isSaving, submit } = useSimEditor(phone, onSim)
  const { owner, employee } = choice
  const mode = modeOf(owner)
  const candidates = loaded.data?.candidates ?? []

  useOpened('SimCardEdit', ampEvents.SETTINGS_SIM_EDIT)

  const give = (to: AccountRecord) => choose({ owner: to.l, employee: to })
  const pick = () =>
    SceneRouter.open('simCardAddAccount', {
      data: candidates,
      selectedAcc: employee ? [employee] : [],
      onPress: give,
    })

  function chooseCompany() {
    analyticsEvent('role_edit_sim', 'role', 'company')
    choose({ owner: {}, employee })
  }

  function chooseEmployee() {
    analyticsEvent('role_edit_sim', 'role', 'employee')
    if (employee) give(employee)
    else pick()
  }

  return (
    <Page
      title={title}
      header={{ subtitle: loaded.data && [{ text: abc, icon: linkedIcon }] }}
      back={{ title: texts.CANCEL, cancelLog: () => analyticsEvent('cancel_edit_sim') }}
      loaded={loaded}
      button={
        !!loaded.data && {
          title: texts.SAVE,
          disabled: !isChanged,
          loading: isSaving,
          testID: 'save_sim',
          onPress: submit,
        }
      }
    >
      <CommonTitle>{texts.SIM_CARD_SELECT}</CommonTitle>
      <ChoiceRow
        testID="sim_company"
        title={texts.SETTINGS_SIM_CARD_COMPANY}
        leftIcon={{ name: 'public_number', size: 30 }}
        isChosen={mode === 'company'}
        onPress={chooseCompany}
      />
      <FaintRow isFaint={candidates.length === 0}>
        <ChoiceRow
          testID="sim_employee"
          title={texts.SETTINGS_SIM_CARD_ACCOUNT}
          leftIcon={{ name: 'manager', size: 30 }}
          isChosen={mode === 'employee'}
          onPress={candidates.length > 0 ? chooseEmployee : undefined}
        />
      </FaintRow>
      {mode === 'employee' && employee && (
        <UniversalRow
          testID="sim_new_holder"
          leftText={texts.ACCOUNT}
          rightText={replaceSpacesWithOne(employee.n)}
          rightTextWidth={180}
          rightIcon={{ name: 'angle_right', color: 'MIST15' }}
          nextSceneKey="simCardAddAccount"
          onPress={pick}
        />
      )}
      {candidates.length === 0 && (
        <NothingFound icon={{ name: 'staff' }} title={texts.GROUP_ALL_NO_TITLE} text={texts.SIM_CARD_ALL_SELECTED} />
      )}
    </Page>
  )
}
