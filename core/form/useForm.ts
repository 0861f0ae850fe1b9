import { useEffect, useRef, useState } from 'react'
import { isSame, mergeVersions, type Merge } from './merge'
import { useUnsaved } from './unsaved'
import { useVersions } from './useVersions'

type Field = string | boolean | null

/** What is wrong with a field; nothing when it will do. */
type Rule<Values, Key extends keyof Values> = (value: Values[Key], values: Values) => string | undefined | false

export type FormRules<Values> = { [Key in keyof Values]?: Rule<Values, Key> }

interface FormOptions<Values, Argument> {
  /** What the form begins with, where that is known from the start. */
  initial?: Values
  /**
   * Fields that the user may not edit have no rule: what can't be changed must not keep the rest from being saved. Some
   * depend on what counts as unchanged.
   */
  rules?: FormRules<Values> | ((opened: Values) => FormRules<Values>)
  /** Of a new record an error shows once its field was left; of an existing one at once. */
  isNew?: boolean
  /** Fields of a new record that come filled in: what is wrong with them shows at once. */
  shown?: readonly (keyof Values)[]
  /** Whether there is anything to save; unless given, a field is changed when it holds another value. */
  isChanged?: (values: Values, opened: Values) => boolean
  onSubmit?: (argument: Argument) => void
}

interface FormState<Values> {
  values: Values
  preValues?: Values
  /** The exchange knows the record. */
  isStored: boolean
  /** Errors that the exchange has told; each lasts until its field is changed. */
  refusals: Partial<Record<keyof Values, string>>
  /** Fields whose errors show now. */
  shown: ReadonlySet<keyof Values>
  /** Fields that are being typed into: their errors wait until they are left. */
  hidden: ReadonlySet<keyof Values>
}

/** What an editor holds: the values, what they were when they were loaded, and what is wrong with them. */
export function useForm<Values extends object, Argument = void>(options: FormOptions<Values, Argument> = {}) {
  const { isNew = false, onSubmit } = options
  const [state, setState] = useState<FormState<Values>>({
    values: options.initial ?? ({} as Values),
    preValues: options.initial,
    isStored: !isNew,
    refusals: {},
    shown: new Set(options.shown),
    hidden: new Set(),
  })
  const { values, preValues, refusals, shown, hidden } = state
  const opened = preValues ?? values
  const rules: FormRules<Values> = (typeof options.rules === 'function' ? options.rules(opened) : options.rules) ?? {}
  const { versions, hasSent, keepSent } = useVersions(opened, values)
  const latest = useRef(versions)
  useEffect(() => void (latest.current = versions))

  /** Fills the form; fields that the record lacks stay as they are. All of it counts as unchanged from then on. */
  const handleLoad = (record: Partial<Values>) =>
    setState(now => {
      const merged = { ...now.values, ...record }
      return { ...now, values: merged, preValues: merged }
    })

  /**
   * These have been saved, and count as unchanged from now on. False when the user has entered something else meanwhile;
   * `settled` holds whatever he has entered there.
   */
  function keepSaved(values: Values, settled: Partial<Values> = {}) {
    const saved = { ...values, ...settled }
    setState(now => ({ ...now, values: { ...now.values, ...settled }, preValues: saved, isStored: true }))
    return isSame({ ...latest.current.at(-1), ...settled }, saved)
  }

  /** Somebody else has changed the record, and the user has to see what it is by now; `newest` may be how a new one begins. */
  function catchUp(newest: Values, merge: Merge<Values>) {
    const before = latest.current.slice(0, -1)
    setState(({ values: mine, isStored, ...now }) => {
      const merged = mergeVersions(merge, [...before, mine], newest)
      return { ...now, values: merged, preValues: newest, isStored: isStored || newest !== opened }
    })
  }

  const handleChange = <Key extends keyof Values>(value: Values[Key], key: Key) =>
    setState(now => ({
      ...now,
      values: { ...now.values, [key]: value },
      refusals: { ...now.refusals, [key]: undefined },
      hidden: new Set(now.hidden).add(key),
    }))

  /** The field has been left, or something else makes its error worth showing. */
  const showError = (...keys: (keyof Values)[]) =>
    setState(now => ({
      ...now,
      shown: new Set([...now.shown, ...keys]),
      hidden: new Set([...now.hidden].filter(key => !keys.includes(key))),
    }))

  /** A refusal may have passed meanwhile: the next save tells. */
  const forgive = (key: keyof Values) => setState(now => ({ ...now, refusals: { ...now.refusals, [key]: undefined } }))

  /** The exchange has refused these fields. */
  const refuse = (errors: Partial<Record<keyof Values, string>>) => {
    setState(now => ({ ...now, refusals: { ...now.refusals, ...errors } }))
    showError(...(Object.keys(errors) as (keyof Values)[]))
  }

  const findError = <Key extends keyof Values>(key: Key) =>
    refusals[key] || (key in values && rules[key]?.(values[key], values)) || undefined
  const hasOtherValue = (key: keyof Values) => values[key] !== preValues?.[key]
  const isOther = options.isChanged?.(values, opened) ?? (Object.keys(values) as (keyof Values)[]).some(hasOtherValue)
  const isChanged = isOther || hasSent
  useUnsaved(isChanged)
  const isShown = (key: keyof Values) => !hidden.has(key) && (!isNew || shown.has(key))

  return {
    values,
    preValues,
    versions,
    isStored: state.isStored,
    handleLoad,
    keepSaved,
    keepSent,
    catchUp,
    handleChange,
    handleSubmit: (argument: Argument) => onSubmit?.(argument),
    /** For each field whether it is as it was loaded. */
    checkDifferenceValues: () => (Object.keys(values) as (keyof Values)[]).map(key => ({ [key]: !hasOtherValue(key) })),
    isChanged,
    /** Also those that don't show yet: with one of them nothing can be saved. */
    hasErrors: ([...new Set([...Object.keys(rules), ...Object.keys(refusals)])] as (keyof Values)[]).some(findError),
    /** What is to be read under the field now. */
    errorOf: (key: keyof Values) => (isShown(key) ? findError(key) : undefined),
    showError,
    forgive,
    refuse,
    /** The props of a text field. */
    field: <Key extends keyof Values>(key: Key) => ({
      value: (values[key] as Field | undefined) ? String(values[key]) : '',
      error: isShown(key) ? findError(key) : undefined,
      onChangeText: (text: string) => handleChange(text as Values[Key], key),
      handleOnBlur: () => showError(key),
    }),
  }
}
