import type { ReactNode } from 'react'
import { Text } from 'react-native'
import { unbroken } from '@/platform/styles'

const number = /(\+?\d[\d\s()-]{8,}\d)/
const numberAlone = new RegExp(`^${number.source}$`)
const hyphenated = /(\d+(?:-\d+)+)/

/**
 * Keeps the phone numbers of a sentence from ending one line and beginning the next. A number alone ends a line at its
 * blanks only; `fits` says that its line is long enough, as it is at the normal text size.
 */
export function keepNumbers(text: string, fits = false): ReactNode {
  const isAlone = numberAlone.test(text)
  if (isAlone && fits) return text
  const parts = text.split(isAlone ? hyphenated : number)
  return parts.length > 1 ? parts.map((part, index) => (index % 2 ? draw(part, index) : part)) : text
}

const draw = (part: string, key: number) => <Text key={key} {...unbroken(part)} />
