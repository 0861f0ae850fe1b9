import { fireEvent } from '@testing-library/react-native'
import { Directory, Paths } from 'expo-file-system'
import { setAppConfigActions } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { prepareFile } from '@/platform/share'
import { makeQrText } from '../../../demo-pbx/company/tokens'
import { exchange, find, press, signOut, startFirstTime, type } from '../phone'

test('what was typed is still there after a look at the way to a new password', async () => {
  await signOut()
  await type('auth_input_login', 'anna@firm.example')
  await press('PasswordRestore Link', 'back')
  expect((await find('auth_input_login')).props.value).toBe('anna@firm.example')
})

test('whoever signs out leaves no recording that he has shared', async () => {
  const cache = new Directory(Paths.cache)
  await prepareFile({ url: `http://127.0.0.1:${exchange.port}/record/1.mp3`, name: '1.mp3', type: 'audio/mp3' })
  expect(cache.list()).not.toEqual([])
  await signOut()
  await find('auth_input_login')
  expect(cache.list()).toEqual([])
})

test('the onboarding leads to the sign-in, and does not come back', async () => {
  await startFirstTime()
  await press('Onboarding Next', 'Onboarding Next', 'Onboarding Next', 'Onboarding Next')
  await press('PasswordRestore Link', 'back')
  await find('auth_input_login')
})

test('a code before the camera signs in', async () => {
  await signOut()
  await find('auth_input_login')
  store.dispatch(setAppConfigActions({ qr: true }))
  await press('QRLogin Link')
  const [person] = exchange.company.people
  fireEvent(await find('camera'), 'barcodeScanned', {
    nativeEvent: { data: person && makeQrText(person, `127.0.0.1:${exchange.port}`) },
  })
  await find('tab_settings')
})
