/*
 * Lets the user pick a language and applies it only on saving. The choice stays in local state
 * until then, so leaving the screen drops it. Saving waits for the texts of the chosen language
 * and partner before it tells the store.
 */
import { useEffect, useState } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { changeLanguage } from '@/core/store/actions'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { getDefaultLanguageCode, getLanguages } from '@/texts/languages'
import { changeTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { ChoiceScreen } from './ChoiceScreen'

/** The language of the app, out of those that the partner offers. */
export function Language() {
  const texts = useTexts()
  const dispatch = useAppDispatch()
  const { language, partner } = useAppSelector(state => state.settings)
  const [selected, select] = useState(() => language ?? getDefaultLanguageCode())
  // With no language stored, the preselected default differs from `language` at once; this flag
  // still keeps saving disabled until the user taps a choice.
  const [isTouched, setTouched] = useState(false)
  const [isSaving, setSaving] = useState(false)

  useEffect(() => analyticsEvent('screen_Language'), [])

  async function save() {
    setSaving(true)
    // Has to finish before the dispatch, or the redraw would start while the old texts are still
    // in place.
    await changeTexts(selected, partner)
    // The whole app is drawn anew in the new language: this screen is gone then.
    dispatch(changeLanguage(selected))
    analyticsEvent('change_lang', { lang: selected })
  }

  return (
    <ChoiceScreen
      withTabBar
      title={texts.SETTINGS_LANGUAGE}
      choices={[...getLanguages(partner)].map(([key, title]) => ({ key, title }))}
      selected={selected}
      onSelect={code => {
        select(code)
        setTouched(true)
      }}
      disabled={!isTouched || selected === language}
      loading={isSaving}
      onSave={save}
    />
  )
}
