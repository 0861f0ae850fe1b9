import { render, screen } from '@testing-library/react-native'
import { PixelRatio, Text } from 'react-native'
import { keepTogether } from './keepTogether'

test.each([
  ['Ссылка на e-mail, бизнес-процессы, SIM-карты', 'Ссылка на e-|mail, бизнес-процессы, SIM-|карты'],
  ['28 декабря 2026 — 1 января 2027, 12:05', '28_декабря_2026 — 1_января_2027, 12:05'],
  ['+7 (499) 000-01-01', '+7_(499) 000-|01-|01'],
  ['Через номер +7 (499) 000-01-01, вчера', 'Через номер +7_(499)_000-|01-|01, вчера'],
  ['8 900 000-00-02\n8 900 000-00-03', '8_900_000-|00-|02\n8_900_000-|00-|03'],
  ['Через номер +7 (499) 000-01-01, вчера', 'Через номер +7_(499) 000-|01-|01, вчера', 2],
])('a line ends between words, numbers and dates: %s', (text, drawn, fontScale = 1) => {
  jest.spyOn(PixelRatio, 'getFontScale').mockReturnValue(fontScale)
  render(<Text testID="text">{keepTogether(text)}</Text>)
  const expected = drawn.replaceAll('_', '\u00a0').replaceAll('|', '\u2060')
  expect(screen.getByTestId('text')).toHaveTextContent(expected, { normalizer: text => text })
})
