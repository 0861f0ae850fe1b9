import { SceneRouter } from '@/core/router'
import { CustomErrorAlert } from '@/core/router/alerts'
import { askFirst } from '@/core/router/messages'
import { GRANTED, needsStoragePermission, permissions } from '@/core/utils/permissions'
import { saveFile } from '@/platform/files'
import { openSystemSettings } from '@/platform/links'
import { requestPermission } from '@/platform/permissions'
import { currentTexts } from '@/texts/table'
import { fileNameOf } from './fileNameOf'
import { waitFor } from './waitFor'

/** Saves the file behind an address on the device, and says so. */
export async function handleSavePress(
  url: string,
  done: 'FILE_SAVE_SUCCESS' | 'HISTORY_CALL_SAVE_SUCCESS' = 'HISTORY_CALL_SAVE_SUCCESS',
) {
  if (!(await mayWrite())) return offerSettings()

  const outcome = await waitFor(() => saveFile(url, fileNameOf(url)))
  if (outcome === 'cancelled') return
  if (outcome === 'failed') CustomErrorAlert({ thirdLayout: true, reload: () => void handleSavePress(url, done) })
  else SceneRouter.open('blackBoxModal', { text: currentTexts[done] })
}

const mayWrite = async () =>
  !needsStoragePermission || (await requestPermission(permissions.writeToStorage)) === GRANTED

async function offerSettings() {
  const isWanted = await askFirst({
    icon: { name: 'cross_big' },
    title: currentTexts.PERMISSIONS_TITLE_STORAGE,
    text: currentTexts.PERMISSIONS_TEXT_STORAGE,
    confirm: currentTexts.PERMISSIONS_OPEN_SETTINGS,
  })
  if (isWanted) void openSystemSettings()
}
