import type { LoadFonts } from './types'

/** The files of each weight. */
const weights = {
  Regular: {
    roboto: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/400Regular/NotoSansGeorgian_400Regular.ttf'),
    armenian: require('@expo-google-fonts/noto-sans-armenian/400Regular/NotoSansArmenian_400Regular.ttf'),
  },
  Medium: {
    roboto: require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/500Medium/NotoSansGeorgian_500Medium.ttf'),
    armenian: require('@expo-google-fonts/noto-sans-armenian/500Medium/NotoSansArmenian_500Medium.ttf'),
  },
  Bold: {
    roboto: require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/700Bold/NotoSansGeorgian_700Bold.ttf'),
    armenian: require('@expo-google-fonts/noto-sans-armenian/700Bold/NotoSansArmenian_700Bold.ttf'),
  },
  Black: {
    roboto: require('@expo-google-fonts/roboto/900Black/Roboto_900Black.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/900Black/NotoSansGeorgian_900Black.ttf'),
    armenian: require('@expo-google-fonts/noto-sans-armenian/900Black/NotoSansArmenian_900Black.ttf'),
  },
}

const GEORGIAN = 'U+10A0-10FF, U+1C90-1CBF, U+2D00-2D2F'
const CYRILLIC = 'U+0400-052F, U+2116'

/** Both families get the letters that they lack from another one. */
const toRules = ([weight, { roboto, georgian, armenian }]: [string, (typeof weights)['Regular']]) => [
  // Android has Roboto. Its Armenian font has neither digits nor signs.
  toRule(`Roboto-${weight}`, `local('Roboto-${weight}'), url('${roboto}')`),
  toRule(`Roboto-${weight}`, `url('${georgian}')`, GEORGIAN),
  toRule(`NotoSansArmenian-${weight}`, `url('${armenian}')`),
  toRule(`NotoSansArmenian-${weight}`, `local('Roboto-${weight}'), url('${roboto}')`, CYRILLIC),
]

const toRule = (family: string, source: string, letters = 'U+0-10FFFF') =>
  `@font-face { font-family: '${family}'; src: ${source}; font-display: swap; unicode-range: ${letters}; }`

/** A hint that is too long for its field ends in dots, as on a phone. */
const hints = 'input:placeholder-shown { text-overflow: ellipsis; }'

/** The browser fetches a file only when a text needs it. */
export const loadFonts: LoadFonts = () => {
  const sheet = document.createElement('style')
  sheet.textContent = [...Object.entries(weights).flatMap(toRules), hints].join('\n')
  document.head.append(sheet)
}
