/** How each screen is photographed: one picture a view, in the order in which they stand on the sheet. */
export const views = [
  { name: 'Android' },
  { name: 'iOS', look: 'ios' },
  { name: 'Android, dark', isDark: true },
  { name: 'iOS, dark', look: 'ios', isDark: true },
  { name: 'Android, 320 points', width: 320 },
  { name: 'iOS, 320 points', look: 'ios', width: 320 },
  { name: 'Android, texts of 200 %', text: 2 },
  { name: 'iOS, texts of 200 %', look: 'ios', text: 2 },
] satisfies View[]

interface View {
  name: string
  look?: string
  isDark?: boolean
  width?: number
  text?: number
}

export const sheetsFolder = 'build/pictures'
export const partsFolder = `${sheetsFolder}/parts`
