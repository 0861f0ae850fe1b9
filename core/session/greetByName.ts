import { ask } from '@/core/exchange/ask'
import type { Session } from '@/core/exchange/types'
import { getAccountProfile } from '@/core/requests/employees'
import type { LoginResult } from '@/core/requests/loginResult'
import { SceneRouter } from '@/core/router'
import { storage } from '@/platform/storage'
import { currentTexts } from '@/texts/table'

/** A scanned code does not show whose it is, so the user is told, unless something more important waits to be shown. */
export async function greetByName(session: Session, login: string, result: LoginResult) {
  const answer = await ask(session, getAccountProfile(login))
  const name = answer.ok && answer.data.user?.n
  if (!name || (await hasNews(result))) return
  SceneRouter.open('blackBox', { iconName: 'staff', text: `${currentTexts.LOGGED_IN_AS} ${name}`, isTabBar: true })
}

async function hasNews({ NYStatisticsUrl2022, notifications }: LoginResult) {
  if (NYStatisticsUrl2022 && !(await storage.get('NYSTATISTIC2022'))) return true
  const seen = (await storage.get('NOTIFICATIONS'))?.split('|') ?? []
  return notifications?.some(({ id }) => !seen.includes(id)) ?? false
}
