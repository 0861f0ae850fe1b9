import { report } from '@/core/analytics/report'
import { WORKING_TIME, type WorkingTime } from '@/core/config/constants'
import { SceneRouter } from '@/core/router'
import { setWorkingTimeAction } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { radioButtonIcon } from '@/theme/markIcons'
import type { Theme } from '@/theme/types'

const workdays = [
  { key: 'EIGHT_HOURS_FIVE_DAY', word: '8h' },
  { key: 'TWENTY_FOUR_HOURS_SEVEN_DAY', word: '24h' },
] as const

/** Lets the user say how long the company works. All cards count by it from then on. */
export function chooseWorkday(current: WorkingTime, theme: Theme) {
  report('stat_card_menu', '[stat employees] card menu')
  SceneRouter.open('popupLeftIcon', {
    options: {
      title: currentTexts.WORKING_TIME_SELECT_TITLE,
      subtitle: currentTexts.WORKING_TIME_SELECT_SUBTITLE,
      rightIcon: true,
    },
    data: workdays.map(({ key, word }) => ({
      text: currentTexts[key],
      icon: radioButtonIcon(WORKING_TIME[key] === current, theme)?.name,
      iconColor: 'MAIN',
      method() {
        store.dispatch(setWorkingTimeAction(WORKING_TIME[key]))
        report('stat_workday', '[stat employees] workday', { workday: word })
      },
    })),
  })
}
