import { controlWays } from './controls'
import { dashboardWays, storyWays } from './dashboard'
import { departmentWays } from './departments'
import { employeeWays, simWays } from './employees'
import { financeWays } from './finance'
import { historyWays } from './history'
import { menuWays } from './menus'
import { optionWays } from './options'
import { numberWays } from './numbers'
import { settingsWays } from './settings'
import { signInWays } from './signIn'
import { statisticWays } from './statistics'
import type { Ways } from './way'

/** Every screen and state that `npm run pictures` photographs. */
export const ways: Ways = {
  ...signInWays,
  ...financeWays,
  ...dashboardWays,
  ...historyWays,
  ...settingsWays,
  ...numberWays,
  ...departmentWays,
  ...employeeWays,
  ...optionWays,
  ...controlWays,
  ...statisticWays,
  ...menuWays,
}

/** What only duskvane's customers have. */
export const waysOfDuskvane: Ways = { ...simWays, ...storyWays }
