import type { SceneKey } from '@/core/router'

const modalScenes: ReadonlySet<string> = new Set<SceneKey>([
  'historyCard',
  'statisticCall',
  'promotion',
  'popup',
  'popupIcon',
  'popupCheckList',
  'dropDown',
  'popupWaiting',
  'swiperCard',
])

/** Whether the scene lies over another one that goes on below it. */
export const isModalScene = (scene: string | undefined) => !!scene && modalScenes.has(scene)
