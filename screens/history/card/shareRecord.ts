import { analyticsEvent } from '@/core/analytics/events'
import { MAX_SECONDS_SHARE } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { CustomErrorAlert } from '@/core/router/alerts'
import { handleSavePress } from '@/core/sharing/handleSavePress'
import { share } from '@/core/sharing/share'
import { store } from '@/core/store/store'
import { isAndroid, isIos } from '@/platform/look'
import { currentTexts } from '@/texts/table'
import type { CallInfo } from '../types'
import { getRecordDuration } from './callRecording'

/** The player's button: saves the recording or hands it to another app. On iOS the share sheet does both. */
export function shareRecord(call: CallInfo) {
  analyticsEvent('call_share_touch')
  if (isIos) shareFromPlayer(call)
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
      { text: currentTexts.HISTORY_CALL_DOWNLOAD, icon: 'download', method: () => saveFromPlayer(call) },
      { text: currentTexts.HISTORY_CALL_SHARE, icon: 'share', method: () => shareFromPlayer(call) },
    ],
  })
}

function saveFromPlayer(call: CallInfo) {
  analyticsEvent('call_download_a')
  saveRecord(call)
}

function shareFromPlayer(call: CallInfo) {
  if (isAndroid) analyticsEvent('call_share_a')
  sendRecord(call, app => analyticsEvent('call_share_submit', 'app', app))
}

export const saveRecord = ({ audio = '' }: CallInfo) => void handleSavePress(audio)

/** A long recording goes as its address: few apps take a file of that size. */
export const sendRecord = (call: CallInfo, onShared?: (app?: string) => void) =>
  void share(call.audio ?? '', { asText: getRecordDuration(call) > MAX_SECONDS_SHARE, onShared })
