import { render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { keepNumbers } from './keepNumbers'

test.each([
  ['Через номер +7 (499) 000-01-01, вчера', 'Через номер +7_(499)_000-|01-|01, вчера'],
  ['+7 (499) 000-01-01', '+7 (499) 000-|01-|01'],
  ['28 декабря 2026 — 1 января 2027, 12:05', '28 декабря 2026 — 1 января 2027, 12:05'],
])('a number stays whole inside a sentence: %s', (text, drawn) => {
  render(<Text testID="text">{keepNumbers(text)}</Text>)
  const expected = drawn.replaceAll('_', '\u00a0').replaceAll('|', '\u2060')
  expect(screen.getByTestId('text')).toHaveTextContent(expected, { normalizer: text => text })
})
