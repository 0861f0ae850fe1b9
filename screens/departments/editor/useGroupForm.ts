import { useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { userRole } from '@/core/access/access'
import { useForm } from '@/core/form/useForm'
import { groupRules, isChanged, isIncomplete, toValues, type GroupValues, type LoadedGroup } from './groupValues'

export type GroupForm = ReturnType<typeof useGroupForm>

/** The form of a department, new or not. Only an administrator may change its name and its number. */
export function useGroupForm(loaded: LoadedGroup) {
  const [first] = useState(loaded)
  const isNew = !first.id
  const isAdministrator = userRole() === 'a'
  const form = useForm<GroupValues>({
    initial: toValues(first),
    rules: isAdministrator ? groupRules : undefined,
    isNew,
    shown: ['ext'],
    isChanged: (values, opened) => isIncomplete(first) || isChanged(values, opened),
  })
  const number = useRef<TextInput | null>(null)

  return {
    ...form,
    loaded: first,
    isNew,
    focusNumber: () => number.current?.focus(),
    /** The props of a text field. */
    input: (key: 'n' | 'ext') => ({
      ...form.field(key),
      ref: key === 'ext' ? (input: TextInput | null) => void (number.current = input) : undefined,
      testID: `group_${key}`,
      disable: !isAdministrator,
      onCleanPress: () => form.showError(key),
    }),
  }
}
