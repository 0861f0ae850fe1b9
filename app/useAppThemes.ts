import { useColorScheme } from 'react-native'
import { PARTNER } from '@/core/config/constants'
import { useAppSelector } from '@/core/store/store'
import { getDefaultLanguageCode } from '@/texts/languages'
import { getTheme } from '@/theme/getTheme'
import { useMyColorScheme } from '@/theme/useMyColorScheme'

/** The look of the screens, and that of the build's own partner, which the splash layer keeps. */
export function useAppThemes() {
  const themeMode = useAppSelector(state => state.settings.themeMode)
  const code = useAppSelector(state => state.settings.language ?? getDefaultLanguageCode())
  const skin = useAppSelector(state => state.login.customSkin)
  const partner = useThemePartner()

  const system = useColorScheme() === 'dark' ? 'dark' : 'light'
  const scheme = useMyColorScheme(themeMode) ?? system

  return { theme: getTheme(partner, scheme, code, skin), buildTheme: getTheme(PARTNER, scheme, code) }
}

/** The maker's own edition serves the customers of all partners, and shows a partner's look only while signed in. */
function useThemePartner() {
  const partner = useAppSelector(state => state.settings.partner)
  const isSignedIn = useAppSelector(state => !!state.auth.account && !!state.login.account)
  return PARTNER === 'brimlark' && !isSignedIn ? PARTNER : partner
}
