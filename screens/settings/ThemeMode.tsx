/*
 * Lets the user choose the look of the app and stores it only on saving. Until then the choice is
 * local to this screen.
 */
import { useState } from 'react'
import { setThemeMode } from '@/core/store/actions'
import type { ThemeMode as Mode } from '@/core/store/slices/settings'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { ChoiceScreen } from './ChoiceScreen'
import { themeModes } from './themeModes'

const MODES: readonly Mode[] = ['light', 'dark', 'auto']

/** Light, dark, or as the device has it. */
export function ThemeMode() {
  const texts = useTexts()
  const dispatch = useAppDispatch()
  const stored = useAppSelector(state => state.settings.themeMode)
  // Nothing stored counts as light, both here and in the check that disables saving, so picking
  // light on a fresh install leaves nothing to save.
  const [selected, select] = useState<Mode>(stored ?? 'light')
  const descriptions = themeModes(texts)

  return (
    <ChoiceScreen
      title={texts.THEME_MODE}
      choices={MODES.map(key => ({ key, ...descriptions[key] }))}
      selected={selected}
      onSelect={select}
      disabled={selected === (stored ?? 'light')}
      onSave={() => dispatch(setThemeMode(selected))}
    />
  )
}
