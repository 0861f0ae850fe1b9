import { createContext, useContext } from 'react'

import { mainTheme } from './mainTheme'
import type { Theme } from './types'

const ThemeContext = createContext<Theme>(mainTheme())

export const ThemeProvider = ThemeContext.Provider
export const useTheme = (): Theme => useContext(ThemeContext)

type MakeStyles<Styles> = (theme: Theme) => Styles

const stylesOfThemes = new WeakMap<Theme, WeakMap<MakeStyles<unknown>, unknown>>()

/** The styles that `makeStyles` makes of the current theme. Define it outside the component: it runs once a theme. */
export function useStyles<Styles>(makeStyles: MakeStyles<Styles>): Styles {
  const theme = useTheme()
  const made = stylesOfThemes.get(theme) ?? new WeakMap<MakeStyles<unknown>, unknown>()
  stylesOfThemes.set(theme, made)
  if (!made.has(makeStyles)) made.set(makeStyles, makeStyles(theme))
  return made.get(makeStyles) as Styles
}
