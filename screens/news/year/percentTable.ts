interface RankingRow {
  start: number
  /** Belongs to the row; null has no end. */
  end: number | null
  percent: string
}

const percents = [15, 20, 25, 30, 35, 40, 45, 50, 55, 60, 65, 70, 75, 80, 85, 90, 95, 99]

// Where each row begins. It ends where the next one does.
const duskvane = [30, 55, 100, 170, 250, 380, 500, 700, 900, 1150, 1450, 1800, 2200, 2800, 3500, 4600, 6600, 11000]
const others = [15, 25, 45, 75, 100, 150, 190, 250, 330, 420, 500, 650, 850, 1000, 1500, 2000, 3000, 6000]

/** How many companies out of a hundred somebody with so many calls has left behind. */
export function percentTable(partner: string): RankingRow[] {
  const starts = partner === 'duskvane' ? duskvane : others
  return starts.map((start, index) => {
    const next = starts[index + 1]
    return { start, end: next === undefined ? null : next - 1, percent: `${percents[index]}%` }
  })
}

export function convertInPercent(value: number, partner: string): string | false {
  const row = percentTable(partner).find(({ start, end }) => start <= value && (end === null || end >= value))
  return row?.percent ?? false
}
