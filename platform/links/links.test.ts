import { Linking } from 'react-native'
import { openLink } from '.'

test.each([
  ['https://firm.example/#702/', true],
  ['HTTP://firm.example', true],
  [' tel:+79001234567', true],
  ['telprompt:88001234567', true],
  ['mailto:help@firm.example?subject=A', true],
  ['tg://resolve?domain=help', true],
  ['whatsapp://send?phone=79001234567', true],
  ['javascript:alert(1)', false],
  ['java\nscript:alert(1)', false],
  ['intent://scan/#Intent;scheme=https;end', false],
  ['file:///etc/hosts', false],
  ['data:text/html,<script>alert(1)</script>', false],
  ['firm.example', false],
])('%j is opened: %s', async (url, isOpened) => {
  const open = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(undefined)
  expect(await openLink(url)).toBe(isOpened)
  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0)
})
