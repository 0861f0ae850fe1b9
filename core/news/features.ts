import { userAccess, userAccessStatisticNumbers } from '@/core/access/access'
import { featureConfig } from '@/core/access/featureConfig'
import { PARTNER } from '@/core/config/constants'
import { settings } from '@/core/config/settings'
import { SceneRouter, type SceneKey } from '@/core/router'
import { setStatisticType } from '@/core/store/boundActions'
import { store } from '@/core/store/store'
import { openWebInterface } from '@/core/utils/openWebInterface'
import type { NewsPicture } from './types'

export interface Feature {
  version: string
  /** Its name in the reports; without one it is not reported. */
  feature?: string
  picture: NewsPicture
  title: string
  text: string
  titleButton: string
  /** The scenes that its button leads through; the card stays out while one of them can't be visited. */
  way: readonly SceneKey[]
  go: () => void
  /** The partners whose editions have it: "*" stands for all, "!" before a partner leaves that one out. */
  partner?: readonly string[]
  isHide?: boolean
  /** That it was seen is reported to the product analytics only. */
  isProductOnly?: boolean
  /** Reported as if it always stood in a story. */
  isAlwaysStory?: boolean
}

const start = (scene: SceneKey, props = {}) => ({ way: [scene], go: () => SceneRouter.reset(scene, props) })

const open = (...way: SceneKey[]) => ({ way, go: () => way.forEach(scene => SceneRouter.open(scene, {})) })

/** The statistics will show the employees when the user comes there next. */
function openBesideEmployees(scene: SceneKey) {
  const { way, go } = open(scene)
  return {
    way,
    go() {
      setStatisticType('EMPLOYEE')
      go()
    },
  }
}

const missedCalls = {
  feature: 'push_missed',
  picture: 'card4',
  title: 'Ни один звонок не потеряется',
  text: 'Приложение сообщит о звонках, на которые не ответили ваши сотрудники.',
  titleButton: 'Включить уведомления',
} as const

/** Everything that the app has learned, oldest first. Its words are Russian in every language. */
export const describeFeatures = (): Feature[] => [
  {
    version: '2.3',
    feature: 'filter',
    picture: 'card1',
    title: 'Звонки по нужным номерам',
    text: 'Выберите в истории один номер компании или сразу несколько, чтобы видеть только их звонки.',
    titleButton: 'Перейти к истории',
    isProductOnly: true,
    ...start('history'),
  },
  {
    version: '2.3',
    feature: 'status',
    picture: 'card2',
    title: 'Кто сейчас на связи',
    text: 'По статусу сотрудника видно, включен ли его IP-телефон.',
    titleButton: 'Перейти к сотрудникам',
    isProductOnly: true,
    ...openBesideEmployees('accounts'),
  },
  {
    version: '2.4',
    feature: 'review',
    picture: 'card3',
    title: 'Расскажите, что улучшить',
    text: 'Предложите идею или напишите в поддержку прямо из приложения.',
    titleButton: 'Предложить улучшение',
    isProductOnly: true,
    ...openBesideEmployees('recommend'),
  },
  {
    version: '2.5',
    ...missedCalls,
    partner: ['duskvane'],
    isHide: !featureConfig.pushNotification,
    ...open('pushNotifications'),
  },
  {
    version: '2.5',
    feature: 'sharing',
    picture: 'card5',
    title: 'Поделитесь записью разговора',
    text: 'Скачайте запись из карточки звонка или сразу отправьте ее коллеге.',
    titleButton: 'Перейти к истории',
    partner: ['duskvane'],
    isHide: PARTNER !== 'duskvane',
    ...open('history'),
  },
  {
    version: '2.7',
    feature: 'internal_history',
    picture: 'card6',
    title: 'Разговоры внутри компании',
    text: 'В истории появились звонки между сотрудниками и записи этих разговоров.',
    titleButton: 'Перейти к внутренним звонкам',
    partner: ['duskvane', 'harvik'],
    isProductOnly: true,
    ...start('history', { goInternal: true }),
  },
  {
    version: '2.7',
    ...missedCalls,
    partner: ['fennick', 'ulvara', 'crestwan', 'pomira'],
    isHide: !featureConfig.pushNotification,
    isAlwaysStory: true,
    ...open('pushNotifications'),
  },
  {
    version: '2.7',
    feature: 'slider',
    picture: 'card7',
    title: 'Листайте карточки звонков',
    text: 'Смахните карточку влево или вправо, и откроется соседний звонок.',
    titleButton: 'Перейти к истории',
    partner: ['duskvane', 'harvik'],
    ...start('history'),
  },
  {
    version: '2.8',
    feature: 'emo',
    picture: 'card8',
    title: 'Разговоры на повышенных тонах',
    text: 'Такие звонки отмечены в истории. Опция включается в веб-интерфейсе Виртуальной АТС.',
    titleButton: 'Узнать больше',
    partner: ['duskvane'],
    way: [],
    go: () => openWebInterface(settings.helpSite && `${settings.helpSite}/raised_voices`),
  },
  {
    version: '2.8',
    feature: 'blacklist',
    picture: 'card9',
    title: 'Черный список',
    text: 'Внесите в него тех, с кем не хотите говорить, и они больше не дозвонятся.',
    titleButton: 'Перейти к черному списку',
    isHide: !store.getState().login.vue,
    ...open('settings', 'additional', 'addSettBL'),
  },
  {
    version: '2.9',
    feature: 'bl_history',
    picture: 'card10',
    title: 'В черный список прямо из истории',
    text: 'Заблокируйте нежелательный номер, как только увидите его среди звонков.',
    titleButton: 'Перейти к истории',
    isHide: !featureConfig.blacklist,
    ...start('history'),
  },
  {
    version: '2.9',
    feature: 'note',
    picture: 'card11',
    title: 'Заметки к звонкам',
    text: 'Запишите главное о разговоре. Заметку можно добавить к звонку, у которого есть запись.',
    titleButton: 'Перейти к истории',
    isHide: !featureConfig.note,
    ...start('history'),
  },
  {
    version: '2.9',
    feature: 'favourite',
    picture: 'card12',
    title: 'Избранные звонки',
    text: 'Отметьте важный звонок, чтобы быстро его найти. Отметки есть только в приложении.',
    titleButton: 'Перейти к истории',
    ...start('history'),
  },
  {
    version: '2.10',
    feature: 'greeting',
    picture: 'card13',
    title: 'Приветствия из ваших файлов',
    text: 'Загрузите свои аудиофайлы для приветствий и сообщений в настройках отделов и номеров.',
    titleButton: 'Перейти в настройки',
    ...start('settings'),
  },
  {
    version: '2.12',
    picture: 'card14',
    title: 'Статистика по номерам',
    text: 'Посмотрите, сколько звонков приходит на каждый номер компании.',
    titleButton: 'Перейти к статистике',
    isHide: !userAccessStatisticNumbers(userAccess()),
    ...start('statistics'),
  },
  {
    version: '2.12',
    picture: 'card15',
    title: 'Запишите приветствие голосом',
    text: 'Встроенный диктофон запишет сообщение или приветствие прямо в приложении.',
    titleButton: 'Перейти в настройки',
    ...start('settings'),
  },
  {
    version: '2.12',
    picture: 'card16',
    title: 'Темная тема',
    text: 'Включите ее в настройках: вечером глаза скажут вам спасибо.',
    titleButton: 'Перейти в настройки',
    partner: ['duskvane', 'harvik'],
    ...start('settings'),
  },
]
