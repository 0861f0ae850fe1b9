import { checkChosen, findNew } from '@/core/company/checkChosen'
import type { Ask } from '@/core/exchange/types'
import { maskPhone } from '@/core/utils/phones'
import { lookAtCards } from '../sims/giveSim'
import { modeOf } from '../sims/simMode'
import { mergeEmployee, type EmployeeValues } from './employeeValues'
import type { EmployeeForm } from './useEmployeeForm'

/**
 * The departments and the card that the user has newly chosen may have gone by now, or be somebody else's. They leave
 * the form then, which shows the card that the employee has.
 */
export async function checkChoices(ask: Ask, form: EmployeeForm, mine: EmployeeValues, newest: EmployeeValues) {
  const { values, versions, login } = form
  const [chosen, held] = [mine, newest].map(({ groups }) => groups.map(({ key }) => key))
  const groups = await checkChosen(ask, findNew('department', chosen!, held!))
  if (!groups.ok && groups.words) {
    const others = values.groups.filter(({ key }) => key !== groups.details)
    form.handleChange(others, 'groups')
  }
  if (!groups.ok || mine.sim === newest.sim) return groups

  const card = maskPhone(mine.sim)
  const own = versions.map(({ sim }) => maskPhone(sim))
  const cards = await lookAtCards(ask, card, login, ({ tn, t }) =>
    tn === card ? modeOf(t) !== 'employee' : own.includes(tn),
  )
  if (!cards.ok && cards.words) {
    form.catchUp(newest, (...versions) => ({ ...mergeEmployee(...versions), sim: newest.sim }))
  }
  return cards
}
