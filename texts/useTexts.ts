import { useSyncExternalStore } from 'react'
import type { Texts } from './keys'
import { getShownTexts, onTextsChange } from './table'

/** The texts of the current language and partner; a component that uses them is drawn again when they change. */
export const useTexts = (): Texts => useSyncExternalStore(onTextsChange, getShownTexts, getShownTexts)
