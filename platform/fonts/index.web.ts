import type { LoadFonts } from './types'

const GEORGIAN = 'U+10A0-10FF, U+1C90-1CBF, U+2D00-2D2F'

/** Each family with its file, and the file for the letters that it lacks. */
const fonts = [
  {
    family: 'Roboto-Regular',
    file: require('@expo-google-fonts/roboto/400Regular/Roboto_400Regular.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/400Regular/NotoSansGeorgian_400Regular.ttf'),
  },
  {
    family: 'Roboto-Medium',
    file: require('@expo-google-fonts/roboto/500Medium/Roboto_500Medium.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/500Medium/NotoSansGeorgian_500Medium.ttf'),
  },
  {
    family: 'Roboto-Bold',
    file: require('@expo-google-fonts/roboto/700Bold/Roboto_700Bold.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/700Bold/NotoSansGeorgian_700Bold.ttf'),
  },
  {
    family: 'Roboto-Black',
    file: require('@expo-google-fonts/roboto/900Black/Roboto_900Black.ttf'),
    georgian: require('@expo-google-fonts/noto-sans-georgian/900Black/NotoSansGeorgian_900Black.ttf'),
  },
  {
    family: 'NotoSansArmenian-Regular',
    file: require('@expo-google-fonts/noto-sans-armenian/400Regular/NotoSansArmenian_400Regular.ttf'),
  },
  {
    family: 'NotoSansArmenian-Medium',
    file: require('@expo-google-fonts/noto-sans-armenian/500Medium/NotoSansArmenian_500Medium.ttf'),
  },
  {
    family: 'NotoSansArmenian-Bold',
    file: require('@expo-google-fonts/noto-sans-armenian/700Bold/NotoSansArmenian_700Bold.ttf'),
  },
  {
    family: 'NotoSansArmenian-Black',
    file: require('@expo-google-fonts/noto-sans-armenian/900Black/NotoSansArmenian_900Black.ttf'),
  },
]

function toRule(family: string, file: string, range?: string) {
  const letters = range ? `unicode-range: ${range};` : ''
  // Android has Roboto. Its Armenian font has neither digits nor signs.
  const installed = family.startsWith('Roboto') && !range ? `local('${family}'), ` : ''
  return `@font-face { font-family: '${family}'; src: ${installed}url('${file}'); font-display: swap; ${letters} }`
}

/** A hint that is too long for its field ends in dots, as on a phone. */
const hints = 'input:placeholder-shown { text-overflow: ellipsis; }'

/** The browser fetches a file only when a text needs it. */
export const loadFonts: LoadFonts = () => {
  const sheet = document.createElement('style')
  sheet.textContent = fonts
    .flatMap(({ family, file, georgian }) => [toRule(family, file), georgian ? toRule(family, georgian, GEORGIAN) : ''])
    .concat(hints)
    .join('\n')
  document.head.append(sheet)
}
