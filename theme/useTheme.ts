import { createContext, useContext } from 'react'

import { mainTheme } from './mainTheme'
import { oncePerPair } from './oncePerPair'
import type { Theme } from './types'

const ThemeContext = createContext<Theme | undefined>(undefined)

export const ThemeProvider = ThemeContext.Provider
export const useTheme = (): Theme => useContext(ThemeContext) ?? (plainTheme ??= mainTheme())

/** For what is drawn outside the app, which has a theme always. */
let plainTheme: Theme | undefined

const stylesOf = oncePerPair((theme: Theme, makeStyles: (theme: Theme) => object) => makeStyles(theme))

/** The styles that `makeStyles` makes of the current theme. Define it outside the component: it runs once a theme. */
export function useStyles<Styles extends object>(makeStyles: (theme: Theme) => Styles): Styles {
  return stylesOf(useTheme(), makeStyles) as Styles
}
