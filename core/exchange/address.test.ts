/*
 * Checks which logins are split into user and host, and which protocol the addresses made from a
 * host get.
 */
import { getExchangeUrl, getUrlWS, readLogin } from './address'

// Only the first two parts around @ are read, so a second host is dropped. In
// company.example:80:80 the last :80 is taken for the port; the colon left in the name then fails
// the label check.
test.each([
  ['anna@company.example', { user: 'anna', host: 'company.example' }],
  ['702@pbx-1.company.example:8443', { user: '702', host: 'pbx-1.company.example:8443' }],
  ['анна@компания.рф', { user: 'анна', host: 'компания.рф' }],
  ['anna@company.example@other.example', { user: 'anna', host: 'company.example' }],
  ['anna@[::1]:8090', { user: 'anna', host: '[::1]:8090' }],
  ['anna', undefined],
  ['@company.example', undefined],
  ['anna@', undefined],
  ['anna@company.example/ws', undefined],
  ['anna@company.example?domain=x', undefined],
  ['anna@company.example#x', undefined],
  ['anna@company..example', undefined],
  ['anna@company.example:80:80', undefined],
  ['anna@company.example:port', undefined],
  ['anna@company .example', undefined],
  ['anna@company.example\\x', undefined],
])('the login %s names %j', (login, named) => {
  expect(readLogin(login)).toEqual(named)
})

// localhost.example merely begins like a loopback name, so it must still get wss and https.
test.each([
  ['company.example', 'wss://company.example/ws/?domain=company.example', 'https://company.example/avatar/'],
  ['localhost:8090', 'ws://localhost:8090/ws/?domain=localhost:8090', 'http://localhost:8090/avatar/'],
  ['localhost.example', 'wss://localhost.example/ws/?domain=localhost.example', 'https://localhost.example/avatar/'],
])('%s is reached without a certificate only on this device', (host, socket, avatars) => {
  expect(getUrlWS(host)).toBe(socket)
  expect(getExchangeUrl(host, '/avatar/')).toBe(avatars)
})
