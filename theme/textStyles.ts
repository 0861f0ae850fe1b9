import { isIos } from '@/platform/look'

import type { defaultConstants, FontStyle } from './constants'

const textStyle = (fontStyle: FontStyle, fontSize: number, lineHeight: number) => ({ fontStyle, fontSize, lineHeight })

/** What each kind of text looks like. */
export function buildTextStyles(constants: typeof defaultConstants) {
  const { fontBlack, fontBold, fontSemiBold, fontMedium, fontNormal } = constants
  const { fonSize12, fonSize14, fonSize16, fonSize20, fonSize22, fonSize34 } = constants
  return {
    text: {
      title: {
        main: textStyle(fontBlack, fonSize34, 41),
        subtitle: textStyle(fontBlack, fonSize20, 28),
        empty: textStyle(fontBlack, fonSize22, 22),
        navBar: textStyle(fontBlack, fonSize16, 22),
      },
      body: {
        main: textStyle(fontNormal, fonSize16, 22),
        accent: textStyle(fontBold, fonSize16, 22),
        placeholder: textStyle(fontNormal, fonSize16, 22),
        critical: textStyle(fontNormal, fonSize16, 22),
        comment: textStyle(fontNormal, fonSize12, 16),
      },
      button: {
        primary: textStyle(fontMedium, fonSize16, 22),
        secondary: textStyle(fontMedium, fonSize16, 22),
        switcher: textStyle(isIos ? fontSemiBold : fontBold, fonSize14, isIos ? 18 : 22),
        navBar: textStyle(fontBold, fonSize14, 22),
        popup: textStyle(fontMedium, fonSize14, 22),
      },
    },
  }
}
