import { SceneRouter } from '@/core/router'
import type { PressPlace } from '@/platform/press/types'
import { Player } from '../player/Player'
import type { PopupLeftIconItem, PopupProps } from '../popups/types'
import type { ChoiceItem } from '../rows/choices'
import { openChoice } from '../rows/openChoice'
import { UniversalRow } from '../rows/UniversalRow'
import { Examples } from './Example'

const longText = Array.from({ length: 30 }, (_, day) => `Day ${day + 1}: calls are put through as before.`).join('{br}')

const message: PopupProps = {
  firstAction: {
    info: { icon: { name: 'staff', addition: 'delete' }, title: 'Delete the employee?', text: 'His calls stay.' },
  },
  secondAction: { title: 'Delete', style: { color: '#f62434' } },
}

const error: PopupProps = {
  firstAction: {
    info: { icon: { name: 'cross_big' }, text: 'Something went wrong.{br}Please try again.' },
  },
  secondAction: { title: 'Try again' },
}

const sound = <Player isHidePrevNext audio={{ url: 'http://localhost:8090/sys/getfile/1', title: 'Greeting' }} />

const actions: PopupLeftIconItem[] = [
  { text: 'View note', icon: 'comment', method: () => {} },
  { text: 'Call back from mobile to +7 (900) 000-00-01', icon: 'phone', method: () => {} },
  {
    text: 'Delete the employee',
    icon: 'black_list',
    red: true,
    automaticallyClose: true,
    method: () => SceneRouter.open('popup', message),
  },
]

const periods: ChoiceItem[] = [
  { key: 'today', text: 'today', icon: { name: 'calendar' } },
  { key: 'this_week', text: 'this week' },
  { key: 'year', text: 'year', icon: { name: 'history', color: 'MAIN' }, isBlocked: true },
  { key: 'days', text: 'other days', onPress: () => {} },
]

const mainRow = { leftText: '+7 (900) 000-00-01', leftSmallText: 'Sales', rightText: '12:45' }

const hours: ChoiceItem[] = Array.from({ length: 24 }, (_, key) => ({ key, text: `${key}:00` }))

/** Each opens one popup, the way a screen does. */
const popups: Record<string, (place: PressPlace) => void> = {
  'Message with a choice': () => SceneRouter.open('popup', message),
  'Three actions': () =>
    SceneRouter.open('popup', {
      firstAction: { title: 'Take a picture' },
      secondAction: { title: 'Choose a picture' },
      thirdAction: { title: 'Remove the picture' },
    }),
  'Long message': () => SceneRouter.open('popup', { firstAction: { info: { title: 'News', text: longText } } }),
  'Message with a player': () =>
    SceneRouter.open('popup', { firstAction: { info: { title: 'Greeting', content: sound } } }),
  Error: () => SceneRouter.open('popupLogin', error),
  'Action list': () => SceneRouter.open('popupIcon', { data: actions }),
  'Action list with a title': () =>
    SceneRouter.open('popupIcon', {
      data: actions,
      options: { title: 'Call', subtitle: 'Today, 12:45', rightIcon: true },
    }),
  'Long choice': place => openChoice({ items: hours, selectedKey: 20, place, onSelect: () => {} }),
  Choice: place => openChoice({ items: periods, selectedKey: 'this_week', place, onSelect: () => {} }),
  Waiting: () => SceneRouter.open('popupWaiting', { onCancel: () => {} }),
  'Short notice': () =>
    SceneRouter.open('blackBox', { text: 'Number added to blacklist', iconName: 'black_list', addition: 'switcher' }),
  'Row menu': () => SceneRouter.open('iosDropDown', { mainRow, paddingY: 300, menu: actions }),
  'Row menu at the foot': () => SceneRouter.open('iosDropDown', { mainRow, paddingY: 700, menu: actions }),
  Offer: () =>
    SceneRouter.open('promotion', { title: 'Two months for the price of one', text: longText.replaceAll('{br}', ' ') }),
}

export default function PopupsGroup() {
  return (
    <Examples>
      {Object.entries(popups).map(([name, open]) => (
        <UniversalRow key={name} leftText={name} onPress={open} testID={`open-${name}`} />
      ))}
    </Examples>
  )
}
