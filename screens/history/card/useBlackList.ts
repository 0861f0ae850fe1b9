import { useEffect, useEffectEvent, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { getBlackList, setBlackList, type BlackListData, type BlackListEntries } from '@/core/requests/history'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { ask } from '@/core/session/ask'
import handleSendRequest, { failureKinds } from '@/core/session/handleSendRequest'
import type { Answer, Failure, Session } from '@/core/session/types'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { notify } from './notify'

/** The numbers of the company's black list, and the way to add one. The scene closes once that is saved. */
export function useBlackList() {
  const session = useAppSelector(state => state.login.ws)
  const scene = useScene()
  const [telnums, setTelnums] = useState<BlackListEntries>()
  const [isSaving, setSaving] = useState(false)

  /** Nobody is told who has gone on already. */
  function tellFailure({ reason }: Failure, retry: () => unknown) {
    if (scene.id && SceneRouter.isOnTop(scene.id)) {
      void handleSendRequest(retry, failureKinds[reason], { requestType: 'blacklist' })
    }
  }

  async function load(): Promise<void> {
    if (!session) return
    const answer = await readBlackList(session)
    if (answer.ok) setTelnums(answer.data.telnums ?? {})
    else tellFailure(answer, load)
  }
  const start = useEffectEvent(load)
  useEffect(() => void start(), [])

  async function save(telnum: string, reason: string): Promise<void> {
    if (!session) return
    setSaving(true)
    const answer = await addToBlackList(session, telnum, reason)
    setSaving(false)
    if (!answer.ok) return tellFailure(answer, () => save(telnum, reason))

    scene.close()
    notify({ text: currentTexts.HISTORY_BLACK_LIST_ADDED, iconName: 'success' })
  }

  function add(telnum: string, reason: string) {
    amplitudeEvent(ampEvents.BLACK_LIST_ADD_NUMBER_FROM_HISTORY)
    void save(telnum, reason)
  }

  return { telnums, isSaving, add }
}

const refused: Failure = { ok: false, reason: 'refused' }

async function readBlackList(session: Session): Promise<Answer<BlackListData>> {
  const answer = await ask(session, getBlackList())
  return answer.ok && !answer.data ? refused : answer
}

/** The exchange only takes a whole list, so it is read again: others may have changed it while the form was open. */
async function addToBlackList(session: Session, telnum: string, reason: string): Promise<Answer<unknown>> {
  const list = await readBlackList(session)
  if (!list.ok) return list
  const { settings = { blockAnonyms: false }, telnums } = list.data
  const answer = await ask(session, setBlackList({ settings, telnums: { ...telnums, [telnum]: reason } }))
  return answer.ok && !answer.data ? refused : answer
}
