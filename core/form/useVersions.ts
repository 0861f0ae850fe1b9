import { useState } from 'react'

/**
 * All that a user makes of a record while he edits it. A save without an answer may have been done, so what it has sent
 * is kept, and there is something to save, until one succeeds or the editor begins with something else.
 */
export function useVersions<Opened, Values>(opened: Opened, mine: Values) {
  const [lost, setLost] = useState<{ opened: Opened; sent: readonly Values[] }>({ opened, sent: [] })
  const sent = lost.opened === opened ? lost.sent : []
  const versions: readonly [Opened, ...Values[]] = [opened, ...sent, mine]
  return { versions, sent, hasSent: sent.length > 0, keepSent: () => setLost({ opened, sent: [...sent, mine] }) }
}
