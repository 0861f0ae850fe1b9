import { SceneRouter } from '@/core/router'
import { isIos } from '@/platform/look'
import type { DropDownProps } from './choices'

/** Lets the user choose one of several entries, the way his phone does it. A second list never opens over the first. */
export function openChoice<Key extends string | number>(choice: DropDownProps<Key>) {
  const scene = isIos ? 'popupCheckList' : 'dropDown'
  return SceneRouter.currentScene === scene ? undefined : SceneRouter.open(scene, choice)
}
