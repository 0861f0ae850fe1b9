import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { SceneRouter, type SceneNavigator } from '@/core/router'
import { SceneIdContext } from '@/core/router/scene'
import { DropDown } from './DropDown'
import { PopupCheckList } from './PopupCheckList'
import type { DropDownProps } from './types'

const tell = jest.fn()
const note = (event: string) => (key?: unknown) => tell(key === undefined ? event : `${event} ${key}`)

const choice: DropDownProps = {
  items: [
    { key: 'day', text: 'Day' },
    { key: 'week', text: 'Week' },
    { key: 'year', text: 'Year', isBlocked: true },
    { key: 'days', text: 'Other days', onPress: () => note('led on')() },
  ],
  selectedKey: 'day',
  place: { pageY: 700, locationY: 20 },
  onSelect: note('chosen'),
  onBlocked: note('blocked'),
  onClose: note('closed'),
  onCancel: note('cancelled'),
}

beforeEach(() => {
  jest.useFakeTimers()
  tell.mockClear()
  SceneRouter.connect({ close: note('gone'), isOnTop: () => true } as unknown as SceneNavigator)
})

describe.each([
  ['menu', DropDown],
  ['check list', PopupCheckList],
])('the %s is gone before anything comes of the choice', (_name, Choice) => {
  test.each([
    ['day', []],
    ['week', ['chosen week']],
    ['year', ['blocked year']],
    ['days', ['led on']],
  ])('%s', (key, then) => {
    render(
      <SceneIdContext value="choice-1">
        <Choice {...choice} />
      </SceneIdContext>,
    )
    fireEvent.press(screen.getByTestId(`choice_${key}`), { nativeEvent: {} })
    act(() => jest.advanceTimersByTime(1_000))
    expect(tell.mock.calls.flat()).toEqual(['gone choice-1', 'closed', ...then])
    screen.unmount()
    act(() => jest.advanceTimersByTime(1_000))
  })
})
