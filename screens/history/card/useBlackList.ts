import { useRef } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { blackListChanges, changeBlackList, readBlackList, type BlackList } from '@/core/company/changeBlackList'
import { useSnapshot } from '@/core/loading/useLoad'
import { useSave } from '@/core/loading/useSave'
import { getBlackList } from '@/core/requests/history'
import { useScene } from '@/core/router/scene'
import { currentTexts } from '@/texts/table'
import { notify } from './notify'

/** The numbers of the company's black list, and the way to add one. The scene closes once that is saved. */
export function useBlackList() {
  const scene = useScene()
  const list = useSnapshot(getBlackList())
  const { save, isSaving } = useSave()
  const sent = useRef<readonly BlackList[]>([]) // without an answer: it may be there by now

  async function add(telnum: string, reason: string) {
    amplitudeEvent(ampEvents.BLACK_LIST_ADD_NUMBER_FROM_HISTORY)
    const opened = readBlackList(list.data ?? {})
    const mine = { ...opened, telnums: { ...opened.telnums, [telnum]: reason } }
    const answer = await save(ask => changeBlackList(ask, [opened, ...sent.current, mine]), {
      changes: blackListChanges,
      onLost: () => (sent.current = [...sent.current, mine]),
    })
    if (!answer?.ok) return
    scene.close()
    notify({ text: currentTexts.HISTORY_BLACK_LIST_ADDED, iconName: 'success' })
  }

  return { list, isSaving, add }
}
