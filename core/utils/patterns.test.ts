import fc from 'fast-check'
import { cutPhone, isQRLink, re } from './patterns'

test('takes for an address what the usual pattern does, but never hangs on a long text', () => {
  const usual = /^(?:http(s)?:\/\/)?[\w.-]+(?:\.[\w.-]+)+[\w-._~:/?#[\]@!$&'()*+,;=.|]+$/
  const piece = fc.constantFrom('http://', 'https://', 'a', '1', '.', '-', '_', '/', ':', '|', '%', ' ')
  fc.assert(
    fc.property(fc.array(piece, { maxLength: 12 }), pieces => {
      const text = pieces.join('')
      expect(re.url.test(text)).toBe(usual.test(text))
    }),
    { numRuns: 5_000 },
  )

  expect(re.url.test(`${'a.'.repeat(50_000)} `)).toBe(false)
})

test.each([
  ['https://company.example/login?qrparam=anna@company.example|a1B2|brimlark', true],
  ['https://company.example/login?qrparam=anna@company.example|a1B2|brimlark!', false],
  ['no address qrparam=anna|a1B2|brimlark', false],
])('the sign-in code %j: %s', (text, isCode) => expect(isQRLink(text)).toBe(isCode))

test.each(['+7 912 123-45-67', '89121234567', '7 (912) 1234567'])('finds the owner of %j', number => {
  expect(cutPhone(number)).toBe('9121234567')
})

test.each([
  ['anna@почта.рф', true],
  ['anna@company.example1', false],
  ['anna@mail.c0m', false],
  ['an na@company.example', false],
])('the e-mail address %j: %s', (text, accepted) => expect(re.email.test(text)).toBe(accepted))
