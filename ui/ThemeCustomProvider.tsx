import type { ReactNode } from 'react'
import { merge, type DeepPartial } from '@/theme/merge'
import type { Theme } from '@/theme/types'
import { ThemeProvider, useTheme } from '@/theme/useTheme'

interface ThemeCustomProviderProps {
  /** Laid out like the theme; holds only what is different inside. */
  customStyles: DeepPartial<Theme>
  children: ReactNode
}

/** Gives a part of the screen another look. */
export function ThemeCustomProvider({ customStyles, children }: ThemeCustomProviderProps) {
  return <ThemeProvider value={changedTheme(useTheme(), customStyles)}>{children}</ThemeProvider>
}

const changedThemes = new WeakMap<Theme, Map<string, Theme>>()

/** The same changes give the same theme: a hundred rows with one look share their styles. */
function changedTheme(theme: Theme, changes: DeepPartial<Theme>): Theme {
  const known = changedThemes.get(theme) ?? new Map<string, Theme>()
  changedThemes.set(theme, known)

  const key = JSON.stringify(changes)
  const changed = known.get(key) ?? merge(theme, changes)
  known.set(key, changed)
  return changed
}
