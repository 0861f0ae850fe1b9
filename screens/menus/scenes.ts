import type { SceneRows } from '@/core/router/sceneRow'
import type { GreetingEditProps } from './GreetingEdit'
import type { MediaCatalogProps } from './MediaCatalog'

interface MenuScenes {
  greetingEdit: GreetingEditProps
  mediaCatalog: MediaCatalogProps
  recordRecomendation: object
}

declare module '@/core/router' {
  interface SceneProps extends MenuScenes {}
}

export const menuScenes: SceneRows<MenuScenes> = {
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
