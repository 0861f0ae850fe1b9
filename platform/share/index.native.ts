import { File, Paths } from 'expo-file-system'
import { shareAsync } from 'expo-sharing'
import { Platform, Share, type ShareAction } from 'react-native'
import { fetchOnce } from '../files/cache'
import { safeFileName } from '../files/fileName'
import type { PrepareFile, SharedFile, ShareOutcome, ShareText } from './types'

const read = ({ action, activityType }: ShareAction): ShareOutcome => ({
  isDismissed: action === Share.dismissedAction,
  app: activityType ?? undefined,
})

async function getFile({ url, name }: SharedFile) {
  const [, content] = /^data:[^,]*;base64,(.*)$/s.exec(url) ?? []
  if (content === undefined) return fetchOnce(url, name)

  const file = new File(Paths.cache, safeFileName(name))
  file.write(content, { encoding: 'base64' })
  return file
}

export const prepareFile: PrepareFile = async shared => {
  const { uri } = await getFile(shared)
  return async () => {
    if (Platform.OS === 'ios') return read(await Share.share({ url: uri }))

    await shareAsync(uri, { mimeType: shared.type })
    return { isDismissed: false }
  }
}

export const shareText: ShareText = async message => read(await Share.share({ message }))
