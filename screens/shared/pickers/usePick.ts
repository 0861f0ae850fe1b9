import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import type { PickerProps } from './types'

/** Closes the picker and hands the choice back; a second tap comes too late. */
export function usePick(selectedMethod: PickerProps['selectedMethod']) {
  const { id, close } = useScene()
  return (key: string, name: string) => {
    if (id && !SceneRouter.isOnTop(id)) return
    close()
    selectedMethod(key, name)
  }
}
