const two = (value: number) => String(Math.trunc(value)).padStart(2, '0')

/** Minutes that a zone is ahead of UTC now, summer time included; nothing for a zone that the device doesn't know. */
function findOffset(zone: string, now: Date): number | undefined {
  const parts = { year: 'numeric', month: 'numeric', day: 'numeric', hour: 'numeric', minute: 'numeric' } as const
  try {
    const clock = new Intl.DateTimeFormat('en-US', { timeZone: zone, hourCycle: 'h23', ...parts }).format(now)
    const [month = 0, day, year = 0, hour = 0, minute] = (clock.match(/\d+/g) ?? []).map(Number)
    const utc = Math.floor(now.getTime() / 60_000)
    return Date.UTC(year, month - 1, day, hour % 24, minute) / 60_000 - utc // some devices call midnight 24
  } catch {
    return undefined
  }
}

/** "(UTC+03:00) Russia, Moscow"; nothing for a zone without a name. */
export function textWithUTC(zone: string, names: Record<string, string>, now = new Date()) {
  const name = names[zone]
  if (!name) return undefined
  const offset = findOffset(zone, now)
  if (offset === undefined) return name
  const minutes = Math.abs(offset)
  return `(UTC${offset < 0 ? '-' : '+'}${two(minutes / 60)}:${two(minutes % 60)}) ${name}`
}
