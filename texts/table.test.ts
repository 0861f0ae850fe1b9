/*
 * Checks the text table from outside: signs partners in, switches languages and reads the wording
 * through `currentTexts`, the hook and the date helpers. The table, the followed partner and the
 * loaded dictionaries are module state shared by the tests, so each test starts from a fresh
 * English sign-in of pomira. The Kazakh dictionary comes from a fake loader whose moment of
 * arrival the test picks.
 */
import { act, renderHook } from '@testing-library/react-native'
import { followPartner } from '@/core/config/partner'
import { capitaliseFirstLetter, statisticFormMonthNumberFormat } from '@/core/utils/dates'
import { getLanguageTags } from '@/platform/locales'
import { backendTexts, changeBackendText, saveBackendText } from './backendTexts'
import { loadDictionary, textDictionaries } from './dictionaries/load'
import { dictionary as english } from './dictionaries/en-US'
import { getDefaultLanguageCode, languageCodes } from './languages'
import { fixPretext } from './shortWords'
import { changeTexts, currentTexts, formatPhrase } from './table'
import { useTexts } from './useTexts'

// Needed before the imports run, since table.ts asks for the device's language while it loads;
// jest lifts the mock above them.
jest.mock('@/platform/locales', () => ({ getLanguageTags: jest.fn(() => ['en-GB']) }))

// Only the loader is faked. `textDictionaries` stays the real object, so a dictionary written into
// it here is seen by the table.
jest.mock('./dictionaries/load', () => ({
  ...jest.requireActual('./dictionaries/load'),
  loadDictionary: jest.fn(),
}))

/** Signs a customer of a partner in, as the store would tell. */
function signIn(partner: string, language = 'en-US') {
  // Comes first: `changeTexts` asks at once whether the customer is of the harvik family, and that
  // question takes no partner argument.
  followPartner(() => partner)
  return changeTexts(language, partner)
}

/** Lets the Kazakh dictionary arrive when the test says so. */
function holdKazakh() {
  let arrive = () => {}
  jest.mocked(loadDictionary).mockImplementation(
    () =>
      new Promise(resolve => {
        arrive = () => {
          // Stored before the promise resolves, because `changeTexts` goes on to read the
          // dictionary from here.
          textDictionaries['kk-KZ'] = { ...english, SAVE: 'Сақтау' }
          resolve(true)
        }
      }),
  )
  return () => act(async () => arrive())
}

beforeEach(() => {
  // Without this a Kazakh dictionary left by one test would be at hand in the next, and nothing
  // would wait for loading.
  delete textDictionaries['kk-KZ']
  void signIn('pomira')
})

test.each([
  ['tessaro', 'Tariff', 'GROUP_ALL_COUNT', 'Total'],
  ['duskvane', 'Tariff', 'GROUP_ALL_COUNT', 'Total {1}'],
  ['varn', 'Finance', 'CONNECT_VATS', 'Get a Cloud PBX'],
  ['sorvenet', 'Finance', 'CONNECT_VATS', ''],
] as const)('shows the wording of %s', (partner, tariff, key, text) => {
  // Nothing is awaited: with English at hand `changeTexts` shows the texts before any await, so
  // the next lines can read them.
  void signIn('harvik')
  void signIn(partner)
  expect([currentTexts.TARIFF, currentTexts[key]]).toEqual([tariff, text])
})

test('a component and the dates follow the language, also one that has to be loaded', async () => {
  const kazakhArrives = holdKazakh()
  const { result } = renderHook(useTexts)

  act(() => void changeTexts('ru-RU', 'pomira'))
  expect(result.current.SAVE).toBe('Сохранить')
  act(() => void changeTexts('kk-KZ', 'pomira'))
  expect(result.current.SAVE).toBe('Сохранить')
  await kazakhArrives()
  expect(result.current.SAVE).toBe('Сақтау')
  expect(capitaliseFirstLetter(statisticFormMonthNumberFormat('2024-01-15'))).toBe('Қаңтар 2024')
})

test('a language that arrives after another one was chosen is not shown', async () => {
  const kazakhArrives = holdKazakh()
  // This change gets number n and waits; the Russian one gets n + 1 and is shown at once. On
  // arrival n is no longer the newest, so it returns before `show`.
  void changeTexts('kk-KZ', 'pomira')
  void changeTexts('ru-RU', 'pomira')
  await kazakhArrives()
  expect(currentTexts.SAVE).toBe('Сохранить')
})

test.each([
  [['kk-Cyrl-KZ', 'ru'], 'kk-KZ'],
  [['de-DE', 'en-GB'], 'en-US'],
  [['de-DE'], 'kk-KZ'],
])('a device that speaks %j starts in %s', (tags, expected) => {
  jest.mocked(getLanguageTags).mockReturnValueOnce(tags)
  expect(getDefaultLanguageCode()).toBe(expected)
})

test('offers the list of the customer’s partner, of the harvik family, or the common one', () => {
  expect(languageCodes('azmeri')).toEqual(['ka-GE', 'en-US', 'ru-RU'])
  expect(languageCodes('nivo')).toEqual(['ru-RU', 'en-US'])
  followPartner(() => 'sorvenet')
  expect(languageCodes('tessaro')).toEqual(['ru-RU', 'en-US'])
})

test('short words stay on the line of the next word', () => {
  // Both spaces after "с" are taken by its match, so "по" has no space left in front and keeps its
  // line break. The capital "В" is not matched, and "the" is not in the list.
  expect(fixPretext('Звонок с  по\nномера, В начале of the line')).toBe(
    'Звонок с\u00a0по\nномера, В начале of\u00a0the line',
  )
})

test('fills the places of a phrase with values as they are', () => {
  // Values go in through a replacer function in a single pass, so "$&" is not expanded and the
  // "^1" inside the name is not filled with 7.
  expect(formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE', 'Ann ^1 $&', 7)).toMatch(/«Ann \^1 \$&».* 7$/)
  expect(formatPhrase('SETTINGS_ACCOUNTS_CAN_NOT_DELETE', 'Ann')).toMatch(/\^1$/)
})

test('texts of the exchange: its own language, else Russian; a later sign-in adds to them', () => {
  saveBackendText({ ru: { HELLO: 'Привет', BYE: 'Пока' } })
  changeBackendText('en-US')
  saveBackendText({ en: { HELLO: 'Hello' } })
  changeBackendText(null)
  // BYE is missing from the second save and keeps its Russian text; the closing null does not
  // bring the Russian HELLO back.
  expect(backendTexts).toEqual({ HELLO: 'Hello', BYE: 'Пока' })
})
