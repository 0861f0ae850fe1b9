/*
 * Registers the three settings scenes with the router, both their props and how they are shown.
 */
import type { SceneRows } from '@/core/router/sceneRow'

interface SettingsScenes {
  settings: { sceneAction?: number }
  language: object
  themeMode: object
}

/**
 * Declaration merging adds these props to the router's own SceneProps, which is how Settings can
 * type its parameter.
 */
declare module '@/core/router' {
  interface SceneProps extends SettingsScenes {}
}

export const settingsScenes: SceneRows<SettingsScenes> = {
  settings: {
    // The module is imported only when this function is called.
    screen: () => import('./Settings').then(file => file.Settings),
    stack: 'settingsTab',
    showsTabBar: true,
  },
  language: {
    screen: () => import('./Language').then(file => file.Language),
    stack: 'settingsTab',
    showsTabBar: true,
    resetTo: 'settings',
  },
  themeMode: {
    screen: () => import('./ThemeMode').then(file => file.ThemeMode),
    stack: 'settingsTab',
  },
}
