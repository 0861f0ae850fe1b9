import { useEffect, useState } from 'react'
import { changeLanguage } from '@/core/store/actions'
import type { RootState } from '@/core/store/rootReducer'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { changeBackendText } from '@/texts/backendTexts'
import { getDefaultLanguageCode, LANGUAGE_SETTINGS, type LanguageCode } from '@/texts/languages'
import { changeTexts, checkLang } from '@/texts/table'

/** Who the scenes are drawn for. It follows the state once the texts are there. */
export interface Audience {
  language: LanguageCode
  partner: string
  isLoggedIn: boolean
}

export const isSignedIn = ({ login, auth }: RootState) => !!login.ws && !!auth.url

/** Keeps the texts in the user's language, in the partner's wording, and within the languages that the partner offers. */
export function useAudience(): Audience | undefined {
  const dispatch = useAppDispatch()
  const partner = useAppSelector(state => state.settings.partner)
  const chosen = useAppSelector(state => state.settings.language)
  const isLoggedIn = useAppSelector(isSignedIn)
  const [audience, setAudience] = useState<Audience>()
  const language = chooseLanguage(chosen, partner, isLoggedIn)

  useEffect(() => {
    if (chosen !== language) dispatch(changeLanguage(language))
  }, [chosen, language, dispatch])

  useEffect(() => {
    let isNewest = true
    void changeTexts(language, partner).then(() => {
      if (!isNewest) return
      if (isLoggedIn) changeBackendText(language)
      setAudience({ language, partner, isLoggedIn })
    })
    return () => {
      isNewest = false
    }
  }, [language, partner, isLoggedIn])

  const wasLoggedIn = audience?.isLoggedIn
  useEffect(() => {
    if (wasLoggedIn && !isLoggedIn) dispatch(changeLanguage(null)) // the next user may speak another one
  }, [wasLoggedIn, isLoggedIn, dispatch])

  // The tabs can't be drawn a moment longer than there is a session.
  return wasLoggedIn && !isLoggedIn ? undefined : audience
}

function chooseLanguage(chosen: LanguageCode | null, partner: string, isLoggedIn: boolean): LanguageCode {
  const language = chosen ?? getDefaultLanguageCode()
  const offered = LANGUAGE_SETTINGS[partner]
  const isMissing = isLoggedIn && offered && !offered.includes(language)
  return (isMissing && offered[0]) || checkLang(language, partner)
}
