import type { ReactNode, Ref } from 'react'
import { PixelRatio, Text, type TextProps } from 'react-native'
import { textScale } from '@/platform/look'
import { unbroken } from '@/platform/styles'

const number = /\+?\d[\d \u00a0()-]{8,}[\d*]/
const dialCode = /\+\d{1,3}\s\(\d+\)/
const date = /\d{1,2}\s\p{L}+\.?\s\d{4}/u
const hyphenated = /[\p{L}\d]+(?:-[\p{L}\d*]+)+/u

/** With the short word that is tied to it, and the signs around it: a browser would let those stand alone. */
const findAny = (...kinds: RegExp[]) =>
  new RegExp(`((?:\\p{L}+\\u00a0)?[«"(]*(?:${kinds.map(({ source }) => source).join('|')})[^\\s\\p{L}\\d]*)`, 'u')

const numberAlone = new RegExp(`^${number.source}$`)
const whole = findAny(number, date, hyphenated)
/** A number may be parted behind its code. */
const wholeInLittleRoom = findAny(dialCode, date, hyphenated)

/** Of "e-mail" and "SIM-card" a line keeps both halves; longer words may be parted at their hyphen. */
const isParted = (part: string) => /(?:^|[^\p{L}])\p{L}{5,}-/u.test(part)

/**
 * Keeps a phone number, a date or "e-mail" from ending one line and beginning the next. A number alone may be parted
 * behind its code; `fits` says that its line is long enough.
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
