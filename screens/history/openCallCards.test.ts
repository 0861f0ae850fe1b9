import { connectFakeNavigator } from '@/core/router/fakeNavigator'
import type { SwiperCardProps } from '@/ui/popups/swiperCardProps'
import { openCallCards } from './openCallCards'
import type { CallInfo } from './types'

jest.mock('@/core/playback/trackPlayerManager', () => ({}))

const toCards = (uids = '') => uids.split('').map(uid => ({ uid }) as CallInfo)

test.each([
  ['older calls are added, newer ones are not', 'ab', ['xyabc'], 'abc'],
  ['a list that is loaded anew is followed down to the last card', 'abc', ['xa', 'xabcd'], 'abcd'],
  ['a last card that is no longer among them ends it', 'ab', ['xa', 'xac', 'xac'], 'ab'],
])('%s', async (_case, shown, lists, expected) => {
  const navigator = connectFakeNavigator<SwiperCardProps<CallInfo>>()
  openCallCards(toCards(shown), { loadMore: async () => toCards(lists.shift()) })
  const cards = await navigator.newest()?.handleScrollSwiper?.()
  expect(cards?.map(({ uid }) => uid).join('')).toBe(expected)
})
