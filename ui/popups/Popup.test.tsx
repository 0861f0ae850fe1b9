import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import { SceneIdContext } from '@/core/router/scene'
import { NETWORK_CHANGE } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import { onBack } from '@/platform/back'
import { Popup } from './Popup'
import type { PopupAction, PopupProps } from './types'

jest.mock('@/platform/back', () => ({ onBack: jest.fn(() => () => {}) }))

const close = jest.fn()
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

function open(props: PopupProps) {
  const info = { text: 'Delete the number?' }
  const view = render(
    <SceneIdContext value="popup-7">
      <Popup firstAction={{ info }} {...props} />
    </SceneIdContext>,
  )
  wait(500)
  return view
}

const press = (testID: string) => fireEvent.press(screen.getByTestId(testID), { nativeEvent: {} })
/** `way`: how far the finger moves meanwhile. */
function touchBeside(way = 0) {
  const text = screen.getByText('Delete the number?')
  fireEvent(text, 'responderGrant', { nativeEvent: { pageX: 100, pageY: 300 } })
  fireEvent(text, 'responderRelease', { nativeEvent: { pageX: 100, pageY: 300 - way }, preventDefault() {} })
}
const goBack = () => act(() => void jest.mocked(onBack).mock.calls.at(-1)?.[0]())

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  connectFakeNavigator({ close })
})

test.each([
  ['its button', () => press('popup_cancel'), 350, 'cancel'],
  ['a touch beside it', () => touchBeside(), 0, 'outside'],
  ['the way back', goBack, 0, 'cancel'],
  ['somebody else', () => screen.unmount(), 0, undefined],
])('closed by %s, its opener hears of it once, 250 ms later', (_case, leave, delay, way) => {
  const onClose = jest.fn()
  const told = jest.fn()
  open({ onClose, onCancel: () => told('cancel'), onOutsideClick: () => told('outside') })
  leave()
  wait(delay + 249)
  expect(onClose).not.toHaveBeenCalled()

  wait(1)
  screen.unmount()
  wait(1_000)
  expect(onClose).toHaveBeenCalledTimes(1)
  expect(told.mock.calls).toEqual(way ? [[way]] : [])
})

test('whoever scrolls its text does not close it', () => {
  open({})
  touchBeside(60)
  wait(1_000)
  expect(close).not.toHaveBeenCalled()
})

test.each([false, true])('it closes its own scene, once, and only the first decision counts', automaticallyClose => {
  const method = jest.fn()
  open({ secondAction: { title: 'Delete', method, automaticallyClose } })
  press('popup_action2')
  touchBeside()
  goBack()
  press('popup_cancel')
  wait(1_000)
  expect(close.mock.calls).toEqual([['popup-7']])
  expect(method).not.toHaveBeenCalled()
})

test.each<[string, boolean, PopupAction, boolean]>([
  ['a plain button', true, {}, true],
  ['a button that closes it itself', true, { automaticallyClose: true }, false],
  ['the same without a connection', false, { automaticallyClose: true }, true],
  ['one that needs no connection', false, { automaticallyClose: true, dontCheckInternet: true }, false],
])('%s: acts, and the popup closes by itself or not', (_case, isConnected, action, closes) => {
  const method = jest.fn()
  store.dispatch({ type: NETWORK_CHANGE, isConnected })
  open({ secondAction: { title: 'Delete', method, ...action } })
  press('popup_action2')
  wait(1_000)
  expect(method).toHaveBeenCalledTimes(1)
  expect(close).toHaveBeenCalledTimes(closes ? 1 : 0)
})
