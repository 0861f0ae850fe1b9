import { CustomErrorAlert } from '@/core/router/alerts'
import { copyText } from '@/platform/clipboard'
import { currentTexts } from '@/texts/table'
import { notify } from './notify'

export async function copyNumber(number: string) {
  if (await copyText(number)) {
    notify({ text: currentTexts.HISTORY_CARD_COPY_PHONE, iconName: 'success' })
  } else CustomErrorAlert({ thirdLayout: true })
}
