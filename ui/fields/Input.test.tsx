/*
 * Checks how Input shows a value under different field names, and when its clear icon is there.
 * The second test walks one mounted field through focus, a changed value and blur.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Input } from './Input'

// Both the name and the digits decide: a full number under "login" stays as it is, and so does a
// number one digit short under "phone".
test.each([
  ['phone', '79261234567', '+7 (926) 123-45-67'],
  ['telnum', '79261234567', '+7 (926) 123-45-67'],
  ['phone', '7926123456', '7926123456'],
  ['phone', '701', '701'],
  ['phone', '375291234567', '375291234567'],
  ['login', '79261234567', '79261234567'],
])('the field "%s" shows %s as %s', (name, value, shown) => {
  render(<Input name={name} value={value} />)
  expect(screen.getByDisplayValue(shown)).toBeOnTheScreen()
})

test('only a changed text can be cleared, and only while the field is in use', () => {
  // Both callbacks write to one list, so their order is checked too.
  const calls: string[] = []
  const field = (value: string) => (
    <Input
      testID="name"
      value={value}
      defaultValue="Anna"
      onChangeText={text => calls.push(`change "${text}"`)}
      onCleanPress={() => calls.push('clean')}
    />
  )
  render(field('Anna'))
  fireEvent(screen.getByTestId('name'), 'focus')
  expect(screen.queryByTestId('name-clear')).toBeNull()

  // Focus is state inside Input and outlives the rerender; only the value differs now.
  screen.rerender(field('Ann'))
  fireEvent.press(screen.getByTestId('name-clear'))
  expect(calls).toEqual(['change ""', 'clean'])

  fireEvent(screen.getByTestId('name'), 'blur')
  expect(screen.queryByTestId('name-clear')).toBeNull()
})
