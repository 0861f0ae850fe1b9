import { readQrLogin } from './readQrLogin'

const anna = { account: 'anna@company.example', token: 'a1B2' }

test.each([
  ['https://pbx.example/?qrparam=anna@company.example|a1B2|brimlark', anna],
  ['pbx.example/login?lang=en&qrparam=anna@company.example|a1B2|brimlark', anna],
  ['https://pbx.example/?qrparam=anna@company.example|a1-2|brimlark', undefined],
  ['https://pbx.example/?qrparam=anna@company.example|a1B2|brimlark/', undefined],
  ['https://pbx.example/#qrparam=anna@company.example|a1B2|brimlark', undefined],
  ['https://pbx.example/#?qrparam=anna@company.example|a1B2|brimlark', undefined],
  ['https://pbx.example/?x=qrparam=anna@company.example|a1B2|brimlark', undefined],
  ['https://pbx.example/?qrparam=anna|a1B2|brimlark', undefined],
  ['https://pbx.example/?qrparam=anna@company.example@evil.example|a1B2|brimlark', undefined],
  ['https://pbx.example/?qrparam=anna@company.example/ws|a1B2|brimlark', undefined],
  ['https://pbx.example/', undefined],
  ['', undefined],
])('the code "%s" means %j', (text, login) => {
  expect(readQrLogin(text)).toEqual(login)
})
