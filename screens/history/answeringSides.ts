import type { CallRecord } from '@/core/requests/history'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'

/** What answers in place of a person, under the words that also find it. */
export const destinationNames = {
  fax: 'FAX',
  am: 'AM',
  ivr: 'IVR',
  offtime: 'OFFTIME',
  hello: 'HELLO',
  onduty: 'ONDUTY',
} as const satisfies Partial<Record<NonNullable<CallRecord['o']>, TextKey>>

const isNamed = (side: string | undefined): side is keyof typeof destinationNames =>
  side !== undefined && side in destinationNames

/** Who answered a call: a person, a department, or one of the exchange's own voices. */
export function employeeField({ o, n }: CallRecord): string {
  if (isNamed(o)) return currentTexts[destinationNames[o]]
  return o === 'group' || o === 'acc' || o === 'tn' ? (n ?? '') : ''
}

/** The outside number that a call on duty or a department's call went on to. */
export function outsideNumber({ o, fr, n }: CallRecord): string | undefined {
  if (o === 'onduty') return fr || n
  return o === 'group' ? fr : undefined
}
