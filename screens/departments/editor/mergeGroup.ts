import { byEntry, byField, type Merge } from '@/core/form/merge'
import type { FieldsToSend } from './groupValues'

/** Off is off, however it is written. */
const option: Merge<boolean> = (mine, opened, newest) => (mine === !!opened ? newest : mine)
const logins = byEntry(String)

const mergeFields = byField<FieldsToSend>({
  parts: {
    adv: byField<FieldsToSend['adv']>({
      parts: { st: option, queue: option, cb: option },
      together: [
        ['media', 'median'],
        ['cbmedia', 'cbmedian'],
      ],
    }),
    m: logins,
    cm: logins,
  },
  together: [['vm', 'vmn']],
})

/** The decisions that make up a department. Only its members take calls. */
export function mergeGroup(...versions: Parameters<Merge<FieldsToSend>>): FieldsToSend {
  const { m, cm, ...merged } = mergeFields(...versions)
  return { ...merged, m, cm: cm.filter(login => m.includes(login)) }
}
