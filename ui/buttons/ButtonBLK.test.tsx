import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { ButtonBLK, type ButtonBLKProps } from './ButtonBLK'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

function tapTwice(between: Partial<ButtonBLKProps> = {}) {
  const save = jest.fn()
  render(<ButtonBLK title="Save" onPress={save} />)
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  screen.rerender(<ButtonBLK title="Save" onPress={save} {...between} />)
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  act(() => jest.advanceTimersByTime(1_000))
  return save
}

test('two quick taps save once', () => {
  expect(tapTwice()).toHaveBeenCalledTimes(1)
})

test.each(['disabled', 'loading'])('a button that is %s before its call is due drops the call', state => {
  expect(tapTwice({ [state]: true })).not.toHaveBeenCalled()
})

test('acts again once the double tap is over', () => {
  const save = tapTwice()
  fireEvent.press(screen.getByRole('button', { name: 'Save' }))
  act(() => jest.advanceTimersByTime(1_000))
  expect(save).toHaveBeenCalledTimes(2)
})

test('its caller has the last word on its distances', () => {
  render(<ButtonBLK absolute title="Save" onPress={() => {}} style={{ bottom: 80, marginTop: 20 }} />)
  expect(screen.getByRole('button')).toHaveStyle({ position: 'absolute', bottom: 80, marginTop: 20 })
})
