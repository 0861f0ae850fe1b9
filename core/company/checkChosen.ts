import { objectExists } from '@/core/requests/employees'
import { getMediaList } from '@/core/requests/media'
import type { Answer, Failure } from '@/core/session/types'
import type { Ask } from '@/core/session/useLoad'
import type { TextKey } from '@/texts/keys'
import { isStandardGreeting } from './greetings'

/** Whom or what somebody has newly chosen while he was editing, by its login, id or storage name. */
export interface Chosen {
  kind: 'employee' | 'department' | 'sound'
  id: string
}

const goneWords = {
  employee: 'ACCOUNT_NOT_AVAILABLE',
  department: 'GROUP_NOT_AVAILABLE',
  sound: 'FILE_DELETE',
} as const satisfies Record<Chosen['kind'], TextKey>

/** Nothing is saved then: the user reads why, and keeps his form. */
export const refuseWith = (words: TextKey): Failure => ({ ok: false, reason: 'refused', error: words, words })

/** Makes sure, just before a save, that all of these are still there: calls must never be led to somebody who has gone. */
export async function checkChosen(ask: Ask, chosen: readonly Chosen[]): Promise<Answer<unknown>> {
  for (const { kind, id } of chosen) {
    const isThere = await (kind === 'sound' ? hasSound(ask, id) : ask(objectExists(id)))
    if (!isThere.ok) return isThere
    if (!isThere.data) return refuseWith(goneWords[kind])
  }
  return { ok: true, data: undefined }
}

async function hasSound(ask: Ask, storageName: string): Promise<Answer<boolean>> {
  if (isStandardGreeting(storageName)) return { ok: true, data: true }
  const sounds = await ask(getMediaList({ type: 'messages' }))
  if (!sounds.ok) return sounds
  return { ok: true, data: sounds.data.some(({ storageFileName }) => storageFileName === storageName) }
}
