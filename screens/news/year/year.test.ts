import { Animated } from 'react-native'
import { backImageShift, pictureShift, type Shift } from './parallax'
import { convertInPercent } from './percentTable'

test.each([
  ['pomira', 14, false],
  ['pomira', 15, '15%'],
  ['pomira', 5999, '95%'],
  ['pomira', 6000, '99%'],
  ['duskvane', 29, false],
  ['duskvane', 54, '15%'],
  ['duskvane', 11000, '99%'],
])('a customer of %s with %d calls is ahead of %s', (partner, calls, expected) => {
  expect(convertInPercent(calls, partner)).toBe(expected)
})

/** Where a layer is when the story has come to a slide. */
const at = (shift: Shift, slide: number) =>
  (new Animated.Value(slide).interpolate(shift) as unknown as { __getValue: () => number }).__getValue()

test.each<[string, Shift, number[]]>([
  ['pictures of the third card', pictureShift(2, 50), [100, 50, 0, -50]],
  ['behind the first card', backImageShift(0, 5, 50), [0, 0, 0, 0]],
  ['behind the second card', backImageShift(1, 5, 50), [0, 0, 200 / 3, 400 / 3]],
  ['behind the third card', backImageShift(2, 5, 50), [-100, -50, 0, 50]],
  ['behind the third of eight cards', backImageShift(2, 8, 50), [100, 50, 0, -50]],
])('%s move evenly', (_layer, shift, expected) => {
  ;[0, 1, 2, 3].forEach(slide => expect(at(shift, slide)).toBeCloseTo(expected[slide] ?? NaN))
})
