import type { ThemeMode } from '@/core/store/slices/settings'
import type { Texts } from '@/texts/keys'

/** The looks that a user can choose from, in the order of the list. */
export const themeModes = (texts: Texts): Record<ThemeMode, { title: string; description?: string }> => ({
  light: { title: texts.THEME_LIGHT },
  dark: { title: texts.THEME_DARK },
  auto: { title: texts.THEME_AUTO, description: texts.THEME_AUTO_DESCRIPTION },
})
