import type { SceneKey, SceneProps } from '@/core/router'
import type { SceneRows } from '@/core/router/sceneRow'
import { loginScenes } from '@/login/scenes'
import { dashboardScenes } from '@/screens/dashboard/scenes'
import { departmentScenes } from '@/screens/departments/scenes'
import { employeeScenes } from '@/screens/employees/scenes'
import { financeScenes } from '@/screens/finance/scenes'
import { historyScenes } from '@/screens/history/scenes'
import { menuScenes } from '@/screens/menus/scenes'
import { newsScenes } from '@/screens/news/scenes'
import { numberScenes } from '@/screens/numbers/scenes'
import { settingsScenes } from '@/screens/settings/scenes'
import { optionScenes } from '@/screens/options/scenes'
import { pickerScenes } from '@/screens/shared/pickers/scenes'
import { statisticScenes } from '@/screens/statistics/scenes'
import { popupScenes } from '@/ui/popups/scenes'

/**
 * Every scene of the app. Each feature lists its own in a `scenes.ts`: what they are opened with, and a row each with
 * the screen and its stack. `SceneRouter.open('key', props)` opens one then, and does not compile before.
 */
export const sceneTable: SceneRows<SceneProps> = {
  ...popupScenes,
  ...loginScenes,
  ...dashboardScenes,
  ...historyScenes,
  ...settingsScenes,
  ...departmentScenes,
  ...employeeScenes,
  ...financeScenes,
  ...menuScenes,
  ...newsScenes,
  ...numberScenes,
  ...optionScenes,
  ...pickerScenes,
  ...statisticScenes,
}

/** Lies over everything that is shown, not in a stack. */
export const isLayer = (name: SceneKey) => !sceneTable[name].stack

export const isScene = (name: string): name is SceneKey => name in sceneTable
