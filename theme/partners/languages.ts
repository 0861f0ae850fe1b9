import { fontFile } from '../constants'
import type { PartnerTheme } from './partnerTheme'

const armenianBold = fontFile('NotoSansArmenian-Bold')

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
        fontMedium: fontFile('NotoSansArmenian-Medium'),
        fontNormal: fontFile('NotoSansArmenian-Regular'),
      },
      customTheme: () => ({
        Tab: { haveFocus: false },
        MainHeader: { fontSizeLarge: 28, padding: 100, paddingLarge: 30 },
        CommonTitle: { fontStyles: armenianBold },
        SectionHeader: { fontStyles: armenianBold },
      }),
    },
  ],
  ['en-US', { customTheme: () => ({ MainHeader: { fontSizeLarge: 28, padding: 100, paddingLarge: 30 } }) }],
  ['ka-GE', { customTheme: () => ({ MainHeader: { padding: 80 } }) }],
])
