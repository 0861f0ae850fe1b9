import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { getBlackList, setBlackList } from '@/core/requests/history'
import { useScene } from '@/core/router/scene'
import { useSnapshot, type Ask } from '@/core/session/useLoad'
import { useSave } from '@/core/session/useSave'
import { currentTexts } from '@/texts/table'
import { notify } from './notify'

/** The numbers of the company's black list, and the way to add one. The scene closes once that is saved. */
export function useBlackList() {
  const scene = useScene()
  const list = useSnapshot(getBlackList())
  const { save, isSaving } = useSave()

  async function add(telnum: string, reason: string) {
    amplitudeEvent(ampEvents.BLACK_LIST_ADD_NUMBER_FROM_HISTORY)
    const answer = await save(ask => addToBlackList(ask, telnum, reason), { changes: ['getblacklist', 'moresettings'] })
    if (!answer?.ok) return
    scene.close()
    notify({ text: currentTexts.HISTORY_BLACK_LIST_ADDED, iconName: 'success' })
  }

  return { list, isSaving, add }
}

/** The exchange only takes a whole list, so it is read again: others may have changed it while the form was open. */
async function addToBlackList(ask: Ask, telnum: string, reason: string) {
  const list = await ask(getBlackList())
  if (!list.ok) return list
  const { settings = { blockAnonyms: false }, telnums } = list.data
  return ask(setBlackList({ settings, telnums: { ...telnums, [telnum]: reason } }))
}
