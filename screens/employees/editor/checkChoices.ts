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
export async function checkChoices(ask: Ask, form: EmployeeForm, newest: EmployeeValues) {
  const { values, preValues: opened = values, login } = form
  const [mine, before] = [values, opened].map(({ groups }) => groups.map(({ key }) => key))
  const groups = await checkChosen(ask, findNew('department', mine!, before!))
  if (!groups.ok && groups.words) {
    const others = values.groups.filter(({ key }) => key !== groups.details)
    form.handleChange(others, 'groups')
  }
  if (!groups.ok || values.sim === opened.sim) return groups

  const own = maskPhone(opened.sim)
  const cards = await lookAtCards(
    ask,
    maskPhone(values.sim),
    login,
    card => card.tn === own || modeOf(card.t) !== 'employee',
  )
  if (!cards.ok && cards.words) {
    form.catchUp(newest, (...versions) => ({ ...mergeEmployee(...versions), sim: newest.sim }))
  }
  return cards
}
