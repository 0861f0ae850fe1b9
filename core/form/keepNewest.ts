/** The fields that a user has changed, removed ones too. */
export const findTouched = <Values extends object>(values: Values, opened: Values) =>
  (Object.keys({ ...opened, ...values }) as (keyof Values)[]).filter(
    key => JSON.stringify(values[key]) !== JSON.stringify(opened[key]),
  )

/**
 * What to save: the user's own changes, and everything else as it stands now. Somebody else may have changed it since
 * the form was filled.
 */
export const keepNewest = <Values extends object>(
  values: Values,
  opened: Values,
  newest: Values,
  touched = findTouched(values, opened),
): Values => ({ ...newest, ...Object.fromEntries(touched.map(key => [key, values[key]])) })
