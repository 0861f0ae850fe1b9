import { act, renderHook } from '@testing-library/react-native'
import { useCards } from './useCards'

const range = (count: number) => Array.from({ length: count }, (_, index) => index)

test('further cards are loaded in time, one request at a time; a failed one does not end the paging', async () => {
  const load = jest.fn<Promise<number[] | null>, []>()
  load.mockRejectedValueOnce(new Error('no connection'))
  load.mockResolvedValueOnce(null)
  load.mockResolvedValueOnce(range(40))
  const shown: number[] = []
  const { result } = renderHook(() =>
    useCards({ propsCards: range(20), countCard: 12, handleScrollSwiper: load, onCardShown: card => shown.push(card) }),
  )
  const turn = (card: number) => act(async () => result.current.onTurn(card, 1))

  await act(async () => {})
  expect(load).not.toHaveBeenCalled()
  await turn(1)
  await turn(2)
  expect([load.mock.calls.length, result.current.cards.length]).toEqual([2, 20])
  await turn(3)
  expect([load.mock.calls.length, result.current.cards.length]).toEqual([3, 40])
  await turn(4)
  expect(load).toHaveBeenCalledTimes(3)
  expect(shown).toEqual([12, 13, 14, 15, 16])
})
