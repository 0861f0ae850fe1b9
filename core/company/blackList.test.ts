import { currentTexts } from '@/texts/table'
import { checkTelnum } from './blackList'

const listed = { '79001234567': 'Spam', '7900123*': 'Spam' }

test.each([
  ['', 'BLACK_LIST_ERROR_EMPTY'],
  ['*', 'BLACK_LIST_ERROR_NOT_RUSSIA'],
  ['4930123456*', 'BLACK_LIST_ERROR_NOT_RUSSIA'],
  ['790012*', 'BLACK_LIST_ERROR_BIG_RANGE'],
  ['7900123*', undefined],
  ['7900123456', 'BLACK_LIST_ERROR_LENGTH'],
  ['79001234568', undefined],
  ['79001234567', 'BLACK_LIST_BUSY_NUMBER'],
  ['4930123', 'BLACK_LIST_ERROR_LENGTH_20'],
  ['49301234', undefined],
  ['493012345678901234567', 'BLACK_LIST_ERROR_LENGTH_20'],
] as const)('%j on the black list: %s', (value, refusal) => {
  const onError = jest.fn()
  expect(checkTelnum(value, onError, listed)).toBe(!refusal)
  expect(onError.mock.calls).toEqual(refusal ? [[currentTexts[refusal]]] : [])
})
