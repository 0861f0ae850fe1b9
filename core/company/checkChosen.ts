import type { Answer, Ask, Failure } from '@/core/exchange/types'
import { objectExists } from '@/core/requests/employees'
import { getMediaList } from '@/core/requests/media'
import type { TextKey } from '@/texts/keys'
import { isStandardGreeting } from './greetings'

type Id = string | null | undefined

/** Whom or what somebody has newly chosen while he was editing, by its login, id or storage name. */
export interface Chosen {
  kind: 'employee' | 'department' | 'sound'
  id: string
}

/** What the user has now and hadn't when he began. */
export const findNew = (kind: Chosen['kind'], mine: readonly Id[], opened: readonly Id[]) =>
  mine.flatMap((id): Chosen[] => (id && !opened.includes(id) ? [{ kind, id }] : []))

const goneWords = {
  employee: 'ACCOUNT_NOT_AVAILABLE',
  department: 'GROUP_NOT_AVAILABLE',
  sound: 'FILE_DELETE',
} as const satisfies Record<Chosen['kind'], TextKey>

/** Nothing is saved then: the user reads why, and keeps his form. */
export const refuseWith = (words: TextKey): Failure => ({ ok: false, reason: 'refused', error: words, words })

/**
 * Makes sure, just before a save, that all of these are still there: calls must never be led to somebody who has gone.
 * The details of the refusal are the id of the first one that isn't.
 */
export async function checkChosen(ask: Ask, chosen: readonly Chosen[]): Promise<Answer<unknown>> {
  const looks = chosen.map(({ kind, id }) => (kind === 'sound' ? hasSound(ask, id) : ask(objectExists(id))))
  for (const [place, isThere] of (await Promise.all(looks)).entries()) {
    if (!isThere.ok) return isThere
    const { kind, id } = chosen[place]!
    if (!isThere.data) return { ...refuseWith(goneWords[kind]), details: id }
  }
  return { ok: true, data: undefined }
}

async function hasSound(ask: Ask, storageName: string): Promise<Answer<boolean>> {
  if (isStandardGreeting(storageName)) return { ok: true, data: true }
  const sounds = await ask(getMediaList({ type: 'messages' }))
  if (!sounds.ok) return sounds
  return { ok: true, data: sounds.data.some(({ storageFileName }) => storageFileName === storageName) }
}
