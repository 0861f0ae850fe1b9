import { CustomErrorAlert } from '@/core/alerts'
import { SceneRouter } from '@/core/router'
import { copyText } from '@/platform/clipboard'
import { currentTexts } from '@/texts/table'

export async function copyNumber(number: string) {
  if (await copyText(number)) {
    SceneRouter.open('blackBoxModal', { text: currentTexts.HISTORY_CARD_COPY_PHONE, iconName: 'success' })
  } else CustomErrorAlert({ thirdLayout: true })
}
