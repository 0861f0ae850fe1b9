const DAY = 86_400_000

/** The company's midnight on the first day of a month, counted from this one. `offset`: minutes from its clock to UTC. */
export function monthStart(index: number, offset: number) {
  const today = new Date(Date.now() - offset * 60_000)
  return toUtc(Date.UTC(today.getUTCFullYear(), today.getUTCMonth() + index), offset)
}

/** The company's midnight so many days from today. */
export function dayFromNow(days: number, offset: number) {
  const today = Math.floor((Date.now() - offset * 60_000) / DAY)
  return toUtc((today + days) * DAY, offset)
}

const toUtc = (time: number, offset: number) => new Date(time + offset * 60_000).toISOString()
