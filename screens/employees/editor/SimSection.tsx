import { Keyboard } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { ask } from '@/core/exchange/ask'
import { offerRetry } from '@/core/loading/offerRetry'
import { noteRefusal } from '@/core/loading/useFailedLoad'
import { getFreeSim } from '@/core/requests/sims'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { maskPhone } from '@/core/utils/phones'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { linkedIcon } from '@/ui/icons/icons'
import { NothingFound } from '@/ui/lists/NothingFound'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'
import { Section } from '@/ui/texts/Section'
import { cardNumber, linkedNumber } from '../sims/simMode'
import type { EmployeeForm } from './useEmployeeForm'

/** The company's SIM card that the employee carries. */
export function SimSection({ form }: { form: EmployeeForm }) {
  const texts = useTexts()
  const subscribers = useAppSelector(state => state.login.subscribers)
  const openPicker = useSimPicker(form)
  const { sim } = form.values
  const isOpen = form.isEditable('sim')

  return (
    <Section hasRows title={texts.SIM_CARD} help={isOpen && texts.ACCOUNT_SIM}>
      <UniversalRowPhone
        testID="employee_sim"
        leftText={sim || texts.ACCOUNT_WITHOUT_SIM}
        leftMiddleText={[{ text: linkedNumber(subscribers?.[maskPhone(sim)] ?? {}), icon: linkedIcon }]}
        rightIcon={isOpen ? { name: 'angle_right', color: 'MIST15' } : undefined}
        nextSceneKey="accountsSelectSim"
        onPress={isOpen ? openPicker : undefined}
      />
    </Section>
  )
}

/** Asks which cards are free, then lets the user choose. */
function useSimPicker(form: EmployeeForm) {
  const scene = useScene()
  const { ws: session, subscribers } = useAppSelector(state => state.login)

  return async function open(): Promise<void> {
    if (!session) return
    Keyboard.dismiss()
    if (!form.isNew) analyticsEvent('edit_sim')
    const answer = await ask(session, getFreeSim())
    if (!scene.isOnTop()) return
    if (!answer.ok) {
      noteRefusal(answer, 'AccountEdit', 'AccountEdit selectSim')
      if (await offerRetry(answer, { request: 'sims', scene: scene.id })) await open()
      return
    }
    const own = form.versions.slice(0, -1).map(({ sim }) => sim) // a save without an answer may have given it
    const cards = new Set([...own, ...answer.data.sims.map(cardNumber)].filter(Boolean))
    SceneRouter.open('accountsSelectSim', {
      data: [...cards].map(number => ({ key: number, value: number })),
      selectedVar: form.values.sim,
      selectedMethod: number => form.handleChange(number, 'sim'),
      component: <NoFreeCard />,
      isAddNewUser: form.isNew,
      subscribers,
    })
  }
}

function NoFreeCard() {
  const texts = useTexts()
  const isLight = useTheme().colorScheme === 'light' // the header of a grey page is as dark as any other
  return (
    <NothingFound
      gray={isLight}
      icon={{ name: 'sim', color: 'TEXT' }}
      title={texts.ACCOUNTS_NO_SIM}
      text={texts.ACCOUNTS_NO_SIM_TEXT}
    />
  )
}
