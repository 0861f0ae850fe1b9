import { useRef } from 'react'
import type { TextInput } from 'react-native'
import { isSame } from '@/core/form/merge'
import { useForm, type FormRules } from '@/core/form/useForm'
import { employeeRules } from './employeeRules'
import { toFields, type EmployeeValues } from './employeeValues'

interface EmployeeFormOptions {
  initial: EmployeeValues
  /** What this user may change: nothing else is checked. */
  editable: readonly (keyof EmployeeValues)[]
  isNew?: boolean
  /** The user edits his own profile. */
  isOwn?: boolean
}

export type EmployeeForm = ReturnType<typeof useEmployeeForm>

/** The form of an employee, for those who look after others and for himself. */
export function useEmployeeForm({ initial, editable, isNew = false, isOwn = false }: EmployeeFormOptions) {
  const rules = (opened: EmployeeValues): FormRules<EmployeeValues> =>
    Object.fromEntries(Object.entries(employeeRules(opened, isNew, isOwn)).filter(([key]) => isEditable(key)))
  const isChanged = (values: EmployeeValues, opened: EmployeeValues) =>
    !isSame(toFields(values, opened, isNew), toFields(opened, opened, isNew))
  const form = useForm<EmployeeValues>({ initial, rules, isNew, isChanged })
  const { preValues: opened = initial } = form
  const inputs = useRef<Partial<Record<keyof EmployeeValues, TextInput | null>>>({})

  function isEditable(key: string) {
    return editable.some(field => field === key)
  }

  return {
    ...form,
    isNew,
    isOwn,
    isEditable: (key: keyof EmployeeValues) => isEditable(key),
    /** Without the domain. Once the exchange knows him it stays. */
    login: toFields(form.isStored ? opened : form.values, opened, isNew).l ?? '',
    /** The props of a text field, which can be found again by its key. */
    input: (key: keyof EmployeeValues) => ({
      ...form.field(key),
      ref: (input: TextInput | null) => void (inputs.current[key] = input),
      disable: !isEditable(key),
      testID: `employee_${key}`,
    }),
    focus: (key: keyof EmployeeValues) => inputs.current[key]?.focus(),
  }
}
