import type { SceneRows } from '@/core/router/sceneRow'
import type { EditIVRButtonProps } from './EditIVRButton'
import type { GreetingEditProps } from './GreetingEdit'
import type { MediaCatalogProps } from './MediaCatalog'

interface MenuScenes {
  editIVRButton: EditIVRButtonProps
  greetingEdit: GreetingEditProps
  mediaCatalog: MediaCatalogProps
  recordRecomendation: object
}

declare module '@/core/router' {
  interface SceneProps extends MenuScenes {}
}

export const menuScenes: SceneRows<MenuScenes> = {
  editIVRButton: {
    screen: () => import('./EditIVRButton').then(file => file.EditIVRButton),
    stack: 'settingsTab',
    swipeBack: false,
  },
  greetingEdit: {
    screen: () => import('./GreetingEdit').then(file => file.GreetingEdit),
    stack: 'settingsTab',
  },
  mediaCatalog: {
    screen: () => import('./MediaCatalog').then(file => file.MediaCatalog),
    stack: 'settingsTab',
  },
  recordRecomendation: {
    screen: () => import('./RecordRecommendation').then(file => file.RecordRecommendation),
    stack: 'settingsTab',
  },
}
