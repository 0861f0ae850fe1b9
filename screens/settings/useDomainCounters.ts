import { useEffect, useState } from 'react'
import { CustomErrorAlert } from '@/core/alerts'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { ampEvents } from '@/core/analytics/ampEvents'
import { crashlyticsLogMessage, logContentView } from '@/core/analytics/crashLog'
import { getDomainInfo, type DomainInfo } from '@/core/requests/settings'
import { ask } from '@/core/session/ask'
import type { Session } from '@/core/session/types'
import { useReconnect } from '@/core/session/useReconnect'
import { useAppSelector } from '@/core/store/store'
import { network } from '@/platform/network'

const ALERT_DELAY_MS = 1_000

/** How much of each kind the company has, counted anew whenever the user comes to the settings: `cameAt` tells when. */
export function useDomainCounters(cameAt: number | undefined) {
  const session = useAppSelector(state => state.login.ws)
  const [attempt, setAttempt] = useState(0)
  const [counts, setCounts] = useState<DomainInfo>({})
  const [isOffline, setOffline] = useState(false)
  const reload = () => setAttempt(last => last + 1)

  useEffect(() => {
    logContentView('Settings')
    amplitudeEvent(ampEvents.SETTINGS)
  }, [cameAt])

  useEffect(() => {
    if (!session) return
    void load(session).then(result => {
      setOffline(result === 'offline')
      if (result === 'refused') tellLater(reload)
      else if (typeof result === 'object') setCounts(result)
    })
  }, [cameAt, session, attempt])

  useReconnect(() => isOffline && reload())

  return { counts, isOffline, reload }
}

async function load(session: Session) {
  const { isConnected } = await network.check()
  if (isConnected === false) return 'offline'
  const answer = await ask(session, getDomainInfo())
  return answer.ok ? (answer.data ?? {}) : answer.reason
}

/** The page serves without its counts, so only an answer that makes no sense is worth an alert. */
function tellLater(reload: () => void) {
  crashlyticsLogMessage('@@@ Settings getDomainInfo error')
  setTimeout(() => CustomErrorAlert({ currentScene: 'settings', requestName: 'domaininfo', reload }), ALERT_DELAY_MS)
}
