import { getTypeformUrl } from './typeformUrl'

const url = 'https://forms.example/to/abc'

test.each([
  [{ url }, url],
  [{ url, hidden: { login: 'a.b-1@firm.example' } }, `${url}#login=a.b-1@firm.example`],
  [{ url, hidden: { login: 'а b' } }, `${url}#login=%D0%B0%20b`],
  [{ url, type: 'constructor' }, url],
  [
    { url, type: 'popover' },
    `${url}?typeform-medium=embed-sdk&typeform-medium-version=next&typeform-embed=popup-popover&embed-hide-headers=false&embed-hide-footer=false`,
  ],
])('%j', (options, expected) => {
  expect(getTypeformUrl(options)).toBe(expected)
})
