/*
 * Drives a DragList of five rows with made-up touches, from the first contact to the new order.
 * Faked measurements and layout events give the list its geometry, and fake timers carry the hold,
 * the frames and the slides. One touch moves too early and is refused; the next one rests first,
 * takes a row and lets it go two places lower.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text, View } from 'react-native'
import { DragList } from './DragList'

const ROW = 60
const names = ['Anna', 'Boris', 'Clara', 'Daniel', 'Eva']

/** All views lie at the top of the screen. */
const { prototype } = View as unknown as { prototype: object }
// The six numbers are x, y, width, height, pageX and pageY. The rows thus start at 0, and the
// content is no taller than the frame, so the page can't scroll during the drag.
Object.assign(prototype, { measure: (tell: (...place: number[]) => void) => tell(0, 0, 390, 800, 0, 0) })

type Node = { type: unknown; props: object }

/** What a phone tells of one finger that went down at `from` and is at `pageY` now. */
function touch(from: number, pageY: number) {
  const finger = { touchActive: true, startPageX: 0, startPageY: from, currentPageX: 0, currentPageY: pageY }
  // pageY doubles as the clock, so a touch further down also looks newer.
  const times = { startTimeStamp: 1, currentTimeStamp: pageY, previousTimeStamp: 1 }
  return {
    nativeEvent: { pageX: 0, pageY, touches: [{}] },
    touchHistory: {
      touchBank: [{ ...finger, ...times, previousPageX: 0, previousPageY: from }],
      numberActiveTouches: 1,
      indexOfSingleActiveTouch: 0,
      mostRecentTimeStamp: pageY,
    },
  }
}

test('on a phone a row that a finger rests on follows it, and the order is told when it is let go', async () => {
  jest.useFakeTimers()
  const onReorder = jest.fn()
  render(
    <DragList
      data={names}
      keyOf={name => name}
      nameOf={name => name}
      renderRow={(name, handle) => (
        <>
          <Text>{name}</Text>
          {handle}
        </>
      )}
      onReorder={onReorder}
    />,
  )
  // Without these heights each row counts as 0 high, findRow gives -1 and no row is taken.
  for (const name of names) fireEvent(screen.getByText(name), 'layout', { nativeEvent: { layout: { height: ROW } } })
  const { props } = screen.UNSAFE_root.find((view: Node) => view.type === 'View' && 'onResponderMove' in view.props)
  const tell = (event: string, from: number, to: number) => props[event](touch(from, to))
  // The async form also lets the promises of lookAtPage settle between timers.
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms))

  // Who moves on before the row is taken only scrolls.
  tell('onStartShouldSetResponderCapture', 90, 90)
  expect(tell('onMoveShouldSetResponderCapture', 90, 110)).toBe(false)
  await wait(500)
  expect(tell('onMoveShouldSetResponderCapture', 90, 130)).toBe(false)
  tell('onTouchEnd', 90, 130)

  tell('onStartShouldSetResponderCapture', 90, 90) // Boris
  await wait(500)
  expect(tell('onMoveShouldSetResponderCapture', 90, 100)).toBe(true)
  tell('onResponderGrant', 90, 100)
  // Boris goes 120 down, so his lower edge moves from 120 to 240: past Daniel's middle at 210,
  // short of Eva's at 270. His new place is 3.
  tell('onResponderMove', 90, 90 + 2 * ROW)
  await wait(100)
  expect(onReorder).not.toHaveBeenCalled()
  tell('onResponderRelease', 90, 90 + 2 * ROW)
  // The row slides to rest for 150 ms before onReorder is called.
  await wait(500)
  expect(onReorder.mock.calls).toEqual([[['Anna', 'Clara', 'Daniel', 'Boris', 'Eva']]])
})
