import type { SceneRows } from '@/core/router/sceneRow'
import type { GreetingEditProps } from './GreetingEdit'

interface MenuScenes {
  greetingEdit: GreetingEditProps
}

declare module '@/core/router' {
  interface SceneProps extends MenuScenes {}
}

export const menuScenes: SceneRows<MenuScenes> = {
  greetingEdit: {
    screen: () => import('./GreetingEdit').then(file => file.GreetingEdit),
    stack: 'settingsTab',
    title: 'HELLO',
  },
}
