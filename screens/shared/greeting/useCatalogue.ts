import { useEffect, useEffectEvent } from 'react'
import { LIMIT_MEDIA_MESSAGES } from '@/core/config/constants'
import { useAnswer } from '@/core/loading/useAnswer'
import { getMediaList } from '@/core/requests/media'
import { getInfoMoreSettings } from '@/core/requests/settings'

/** The company's sound files, once they are known, and whether they are as many as it may have. Asked for again for another place. */
export function useCatalogue(place: string) {
  const { data, reload } = useAnswer(getMediaList({ type: 'messages' }))
  const settings = useAnswer(data && getInfoMoreSettings())
  const askAgain = useEffectEvent(() => void reload()) // the first time it joins the question that is on its way
  useEffect(() => askAgain(), [place])

  const limit = settings.data?.limitMediaFiles?.messages || LIMIT_MEDIA_MESSAGES
  return { files: data, isFull: !!data && data.length >= limit }
}
