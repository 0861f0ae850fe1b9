import { settings } from '@/core/config/settings'
import { useAppSelector } from '@/core/store/store'
import { TypeformEmbed } from './TypeformEmbed'

/** Asks what the user thinks of the app. The service keeps the answers, each with the account that gave it. */
export function Survey() {
  const account = useAppSelector(state => state.auth.account)
  return <TypeformEmbed url={settings.surveyUrl} hidden={{ login: account ?? '' }} />
}
