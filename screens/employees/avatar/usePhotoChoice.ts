import { useRef, useState } from 'react'
import { Keyboard } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { tell } from '@/core/router/messages'
import type { LocalFile } from '@/platform/files/types'
import { pickPhoto } from '@/platform/photo'
import { currentTexts } from '@/texts/table'
import type { PopupLeftIconItem } from '@/ui/popups/types'
import { askForPhotos } from './askForPhotos'

interface PhotoChoice {
  /** There is one that could be removed. */
  hasPicture: boolean
  saveImage: (picture: LocalFile | null) => void
}

const sources = { camera: 'snapshot', gallery: 'gallery' } as const

/** Lets the user take a picture, choose one or remove his own, once the device allows it. */
export function usePhotoChoice({ hasPicture, saveImage }: PhotoChoice) {
  const [isOpen, setOpen] = useState(false)
  const isAsking = useRef(false)

  async function start() {
    if (isAsking.current) return
    isAsking.current = true
    analyticsEvent('click_edit_photo')
    const allowed = await askForPhotos()
    isAsking.current = false
    if (allowed) openActions(allowed.hasCamera)
  }

  function openActions(hasCamera: boolean) {
    Keyboard.dismiss()
    const popup = SceneRouter.open('popupIcon', {
      onCancel: () => analyticsEvent('edit_photo', 'action', 'cancel'),
      onClose: () => setOpen(false),
      data: [
        ...(hasCamera ? [pick('camera')] : []),
        pick('gallery'),
        ...(hasPicture
          ? [{ text: currentTexts.BUTTON_DELETE, icon: 'delete', red: true, method: remove } as const]
          : []),
      ],
    })
    setOpen(!!popup)

    function pick(from: 'camera' | 'gallery'): PopupLeftIconItem {
      const text = from === 'camera' ? currentTexts.BUTTON_TAKE_PHOTO : currentTexts.BUTTON_CHOOSE_PHOTO
      return { text, icon: from, automaticallyClose: false, method: () => void take(from) }
    }

    async function take(from: 'camera' | 'gallery') {
      analyticsEvent('edit_photo', 'action', sources[from])
      const photo = await pickPhoto(from)
      if (photo === 'cancelled') return
      SceneRouter.close(popup)
      if (photo === 'unreadable') return tellFormat()
      analyticsEvent('new_photo', 'action', from)
      saveImage(photo)
    }
  }

  function remove() {
    analyticsEvent('edit_photo', 'action', 'delete')
    saveImage(null)
  }

  return { isOpen, start: () => void start() }
}

const tellFormat = () =>
  tell({
    text: currentTexts.ERROR_IMAGE_FORMAT,
    icon: { name: 'image', addition: 'error' },
    close: currentTexts.CARD_CLOSE,
  })
