/** The main palette. Partners, skins and the dark looks change some of its colours. */
export const defaultColors = {
  RGB_BLACK: '#000000', // base of the see-through touch and dim layers
  BACKGROUND: '#ffffff',
  BACKGROUND_POPUP: '#ffffff',
  MAIN: '#00b956',
  MAIN_TOUCH: '#00813c',
  ERROR: '#f62434',
  BUTTON: '#731982',
  BUTTON_TOUCH: '#62096e',
  TEXT: '#333333',
  MIST80: '#333333', // icons
  MIST30: '#b2b2b2', // secondary text, placeholders
  MIST15: '#d9d9d9', // inactive marks, touch fills
  MIST10: '#e5e5e5', // lines and borders
  MIST5: '#f2f2f2', // light fills
  WHITE: '#ffffff', // text and icons on accent colours
  OUTGOING: '#5786df',
  INCOMING: '#65d868',
  MISSED: '#ff4865',
  TXT_HEAD: '#00B956',
  TXT_LINKS: '#00B956',
  TAB_BUTTON: '#00B956',
  TAB_ICONS: '#FFFFFF',
  TAB_BACKGROUND: '#333333',
  TAB_ICONS_SELECTED: '#FFFFFF',
  ADD: '#00B956',
  REMOVE: '#F62434',
  CRITICAL: '#dc0919',
  ELEVATED_CONTENT: '#1b1d1e',
  SLIGHTLY_ELEVATED: '#1b1d1e',
  BLURED_BACKGROUND_DARK: '#333333',
  TOUCH_OVERLAY_SHADOW: '#000000',
  SPLASHSCREEN: '#00b958',
  EVENT_CORRECT: '#5ae95e',
  ATTENTION: '#FFA717',
  ADDITIONAL_EMOTIONAL: '#ffa717',
  ADDITIONAL_GRADE: '#df9cff',
  BOOKMARK: '#eb5b40',
  DATE_SELECT: '#00b956',
}

export type Colors = typeof defaultColors
export type ColorKey = keyof Colors

const isDark = (color: string) => parseInt(color.slice(1, 3), 16) < 128

/** Lies over what is being touched, and can be seen there: black on a light ground, light on a dark one. */
export const touchLayer = ({ BACKGROUND, RGB_BLACK, TEXT }: Colors, percent = 7) =>
  colorWithOpacity(isDark(BACKGROUND) ? TEXT : RGB_BLACK, percent)

/** Appends the alpha pair to a "#rrggbb" colour. */
export function colorWithOpacity(color: string, percent: number): string {
  const share = Math.min(Math.max(percent, 0), 100) / 100
  const alpha = Math.round(share * 255)
  return color + alpha.toString(16).padStart(2, '0').toUpperCase()
}
