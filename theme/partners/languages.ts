/*
 * Differences that depend on the language instead of the partner, in the same PartnerTheme shape
 * and keyed by language tag. Looking up a tag that isn't in the map gives undefined, so a caller
 * must be ready for no theme. Armenian changes fonts and header sizes; the other entries touch the
 * main header alone.
 */
import { fontFile } from '../constants'
import type { PartnerTheme } from './partnerTheme'

/**
 * Also stands in for the heavy and semi-bold faces, so those three weights look the same in
 * Armenian.
 */
const armenianBold = fontFile('NotoSansArmenian-Bold')
const armenianMedium = fontFile('NotoSansArmenian-Medium')
const armenianNormal = fontFile('NotoSansArmenian-Regular')

/**
 * These carry a face and no size, so a merge swaps the font and keeps the size a text style
 * already has. The faces in shared.ts can't serve here, as they hold the default fonts.
 */
const bold = { fontStyle: armenianBold }
const medium = { fontStyle: armenianMedium }
const normal = { fontStyle: armenianNormal }

/** Longer words and another script need room and faces of their own. */
export const languageThemes = new Map<string, PartnerTheme>([
  [
    'hy-AM',
    {
      customConstants: {
        fontBlack: fontFile('NotoSansArmenian-Black'),
        fontHeavy: armenianBold,
        fontBold: armenianBold,
        fontSemiBold: armenianBold,
        fontMedium: armenianMedium,
        fontNormal: armenianNormal,
        // The other faces have no Armenian letters: the system would put thin ones in the place of bold ones.
        text: {
          title: { main: bold, subtitle: bold, empty: bold, navBar: bold },
          body: { main: normal, accent: bold, placeholder: normal, critical: normal, comment: normal },
          button: { primary: medium, secondary: medium, switcher: bold, navBar: bold, popup: medium },
        },
      },
      // Header fonts are named here too, because a section's fontStyles is a field of its own that
      // a look may have set from another font.
      customTheme: () => ({
        Tab: { haveFocus: false },
        MainHeader: {
          fontSizeLarge: 28,
          padding: 100,
          paddingLarge: 30,
          fontStyles: armenianBold,
          fontStylesLarge: armenianBold,
        },
        CommonTitle: { fontStyles: armenianBold },
        SectionHeader: { fontStyles: armenianBold },
      }),
    },
  ],
  ['en-US', { customTheme: () => ({ MainHeader: { fontSizeLarge: 28, padding: 100, paddingLarge: 30 } }) }],
  ['ka-GE', { customTheme: () => ({ MainHeader: { padding: 80 } }) }],
])
