/**
 * What to save: the user's own changes, and everything else as it stands now. Somebody else may have changed it since
 * the form was filled.
 */
export function keepNewest<Values extends object>(values: Values, opened: Values, newest: Values): Values {
  const isTouched = ([key, value]: [string, unknown]) =>
    JSON.stringify(value) !== JSON.stringify(opened[key as keyof Values])
  return { ...newest, ...Object.fromEntries(Object.entries(values).filter(isTouched)) }
}
