import { CustomErrorAlert } from '@/core/alerts'
import { analyticsEvent } from '@/core/analytics/events'
import { MAX_SECONDS_SHARE } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { handleSavePress } from '@/core/sharing/handleSavePress'
import { share } from '@/core/sharing/share'
import { store } from '@/core/store/store'
import { isIos } from '@/platform/look'
import { currentTexts } from '@/texts/table'
import { getRecordDuration } from './callRecording'
import type { CallInfo } from '../types'

/** The player's button: saves the recording or hands it to another app. On iOS the share sheet does both. */
export function shareRecord(call: CallInfo) {
  analyticsEvent('call_share_touch')
  if (isIos) sendRecord(call)
  else chooseWay(call)
}

function chooseWay(call: CallInfo) {
  if (!store.getState().network.isConnected) {
    return CustomErrorAlert({
      icon: { name: 'internet', addition: 'error' },
      text: currentTexts.ERROR_NO_NETINFO,
      thirdLayout: true,
      reload: () => chooseWay(call),
    })
  }
  SceneRouter.open('popupLeftIcon', {
    data: [
      { text: currentTexts.HISTORY_CALL_DOWNLOAD, icon: 'download', method: () => saveRecord(call) },
      { text: currentTexts.HISTORY_CALL_SHARE, icon: 'share', method: () => sendRecord(call) },
    ],
  })
}

export function saveRecord({ audio = '' }: CallInfo) {
  analyticsEvent('call_download_a')
  void handleSavePress(audio)
}

/** A long recording goes as its address: few apps take a file of that size. */
export function sendRecord(call: CallInfo) {
  void share(call.audio ?? '', { asText: getRecordDuration(call) > MAX_SECONDS_SHARE })
}
