import type { ReactNode, Ref } from 'react'
import { PixelRatio, Text, type TextProps } from 'react-native'
import { textScale } from '@/platform/look'
import { unbroken } from '@/platform/styles'

const number = /\+?\d[\d\s()-]{8,}[\d*]/
const date = /\d{1,2}\s\p{L}+\.?\s\d{4}/u
const hyphenated = /[\p{L}\d]+(?:-[\p{L}\d*]+)+/u

/** With the short word that is tied to it. */
const findAny = (...kinds: RegExp[]) =>
  new RegExp(`((?:\\p{L}+\\u00a0)?(?:${kinds.map(({ source }) => source).join('|')}))`, 'u')

const numberAlone = new RegExp(`^${number.source}$`)
const whole = findAny(number, date, hyphenated)
/** Of a number only what follows its blanks. */
const wholeInLittleRoom = findAny(date, hyphenated)

/** Of "e-mail" and "SIM-card" a line keeps both halves; longer words may be parted at their hyphen. */
const isParted = (part: string) => /(?:^|\u00a0)\p{L}{5,}-/u.test(part)

/**
 * Keeps a phone number, a date or "e-mail" from ending one line and beginning the next. A number alone ends a line at
 * its blanks only; `fits` says that its line is long enough.
 */
export function keepTogether(text: ReactNode, fits = false): ReactNode {
  if (typeof text !== 'string') return text
  const isAlone = numberAlone.test(text)
  if (isAlone && fits) return text

  const hasBigTexts = PixelRatio.getFontScale() * textScale > 1
  const loose = hasBigTexts ? text.replaceAll('\u00a0', ' ') : text // tied words are too long for a line then
  if (!/[\d-]/.test(loose)) return loose // as most rows of long lists

  const parts = loose.split(isAlone || hasBigTexts ? wholeInLittleRoom : whole)
  return parts.map((part, index) => (index % 2 && !isParted(part) ? <Text key={index} {...unbroken(part)} /> : part))
}

/** A text whose lines end between words, numbers and dates. */
export const WholeText = ({ children, ...text }: TextProps & { ref?: Ref<Text> }) => (
  <Text {...text}>{keepTogether(children)}</Text>
)
