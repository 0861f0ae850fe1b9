import type { ReactElement } from 'react'
import { useTheme } from '@/theme/useTheme'
import { ThemeCustomProvider } from '../ThemeCustomProvider'

/** Greys the words of a row while there is nothing behind it. */
export function FaintRow({ isFaint, children }: { isFaint: boolean; children: ReactElement }) {
  const { colors } = useTheme()
  const customStyles = isFaint ? { UniversalRow: { textColor: colors.MIST30 } } : {}
  return <ThemeCustomProvider customStyles={customStyles}>{children}</ThemeCustomProvider>
}
