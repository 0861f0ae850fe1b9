import { featureConfig } from '@/core/access/featureConfig'
import { SceneRouter } from '@/core/router'
import { HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { formatNoWrap, formatPhone } from '@/core/utils/patterns'
import { phoneWithRangeMask } from '@/core/utils/phones'
import { openLink } from '@/platform/links'
import { isAndroid } from '@/platform/look'
import { currentTexts } from '@/texts/table'
import { hasRecord } from './callRecording'
import type { PopupLeftIconItem } from '@/ui/popups/types'
import type { CallInfo } from '../types'
import { copyNumber } from './copyNumber'
import { reportAction, type MenuAction, type MenuPlace } from './menuReports'
import { canHaveNote, findNote, openNote } from './notes'
import { saveRecord, sendRecord } from './shareRecord'
import { hasEmployee, showClientCalls, showEmployeeCalls } from './showCalls'

interface MenuItem extends PopupLeftIconItem {
  isShown: boolean
  /** What the reports call it. */
  action?: MenuAction
}

/** What can be done with a call: the menu of its card, and of its row when that is pressed long. */
export function menuGeneration(call: CallInfo, place: MenuPlace): PopupLeftIconItem[] {
  return listItems(call)
    .filter(({ isShown }) => isShown)
    .map(({ icon, text, action, method }) => ({
      icon,
      text,
      method() {
        if (action) reportAction(action, call, place)
        method()
      },
    }))
}

function listItems(call: CallInfo): MenuItem[] {
  const texts = currentTexts
  const { role } = store.getState().login
  const { isInternal, isAnonymous, client, user } = call
  const number = formatNoWrap(client.tnPrint)
  const hasNumber = !isInternal && !isAnonymous
  const canPlay = hasRecord(call)
  const hasNote = !!findNote(call)

  return [
    {
      icon: hasNote ? 'comment' : 'add_comment',
      text: hasNote ? texts.NOTE_SHOW : texts.NOTE_ADD,
      isShown: canHaveNote(call),
      method: () => openNote(call),
    },
    {
      icon: 'download',
      text: texts.HISTORY_CALL_DOWNLOAD,
      isShown: canPlay && isAndroid,
      action: 'save',
      method: () => saveRecord(call),
    },
    {
      icon: isAndroid ? 'share' : 'download',
      text: isAndroid ? texts.HISTORY_CALL_SHARE : texts.HISTORY_CALL_DOWNLOAD_AND_SHARE,
      isShown: canPlay,
      action: 'share',
      method: () => sendRecord(call),
    },
    {
      icon: 'black_list',
      text: texts.HISTORY_ADD_BLACK_LIST,
      isShown: hasNumber && featureConfig.blacklist && role === 'a',
      action: 'blackList',
      method: () => SceneRouter.open('addTelnumInHistory', { telnum: phoneWithRangeMask(client.tnPrint) }),
    },
    {
      icon: isInternal ? 'manager_search' : 'client_search',
      text: isInternal ? `${texts.HISTORY_CARD_CALLS_MANAGER} ${number}` : texts.HISTORY_CARD_CALLS_CLIENT,
      isShown: !isAnonymous,
      action: 'client',
      method: () => showClientCalls(call),
    },
    {
      icon: 'manager_search',
      text: [texts.HISTORY_CARD_CALLS_MANAGER, isInternal && user.name].filter(Boolean).join(' '),
      isShown: call.page !== HISTORY_TYPE_MY_CALLS && role !== 'r' && hasEmployee(call) && user.name !== client.tnPrint,
      action: 'employee',
      method: () => showEmployeeCalls(call),
    },
    {
      icon: 'phone',
      text: `${texts.HISTORY_CARD_CALL} ${number}`,
      isShown: hasNumber,
      action: 'call',
      method: () => void openLink(`tel:${formatPhone(client.tnPrint)}`),
    },
    {
      icon: 'copy',
      text: `${texts.HISTORY_CARD_COPY} ${number}`,
      isShown: hasNumber,
      action: 'copy',
      method: () => void copyNumber(client.tnPrint),
    },
  ]
}
