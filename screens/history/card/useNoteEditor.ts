import { useRef, useState } from 'react'
import type { Command, Failure } from '@/core/exchange/types'
import { useSave } from '@/core/loading/useSave'
import { createOrUpdateNote, deleteNote } from '@/core/requests/history'
import { askFirst } from '@/core/router/messages'
import { useBack, useScene } from '@/core/router/scene'
import { useOwnLogin } from '@/core/store/useOwnLogin'
import { toDomainTime } from '@/core/utils/dates'
import { currentTexts } from '@/texts/table'
import type { BlackBoxProps } from '@/ui/popups/types'
import type { CallInfo } from '../types'
import { findNote, keepNote, readNote } from './notes'
import { notify } from './notify'

const changedMeanwhile: Failure = { ok: false, reason: 'refused', error: 'NOTE_CHANGED' }

const askToReplace = (note: string, confirm: string) =>
  askFirst({
    icon: { name: 'comment_big' },
    title: currentTexts.NOTE_TITLE,
    text: note,
    confirm,
    red: true,
  })

/** Stores the note of a call at the exchange. The scene closes once that is done; else the user keeps what he has written. */
export function useNoteEditor(call: CallInfo) {
  const author = useOwnLogin()
  const scene = useScene()
  const [note] = useState(() => findNote(call))
  /** Any of these may be there by now, although its answer was lost. Nobody misses a note without words. */
  const written = useRef([''])
  const [hasSent, setSent] = useState(false)
  const { save, isSaving: isBusy } = useSave()
  useBack(() => isBusy) // whoever has left isn't told when it fails
  const place = { uid: call.uid, start: toDomainTime(call.rawData.s).toISOString() }

  /** `seen`: the note that the user knows of. Another one is replaced only when he says so. */
  async function send(command: Command, text: string, notice: BlackBoxProps, seen = note): Promise<void> {
    let newest = seen
    written.current.push(text)
    const answer = await save(
      async ask => {
        const found = await readNote(ask, call)
        if (!found.ok) return found
        newest = found.data ?? seen
        return [seen, ...written.current].includes(newest) ? ask(command) : changedMeanwhile
      },
      { isOwn: failure => failure === changedMeanwhile, onLost: () => setSent(true) },
    )
    if (answer === changedMeanwhile) {
      const confirm = text ? currentTexts.SAVE : currentTexts.BUTTON_DELETE
      return (await askToReplace(newest, confirm)) ? send(command, text, notice, newest) : undefined
    }
    if (!answer?.ok) return

    scene.close()
    keepNote(call.rawData, text)
    notify(notice)
  }

  return {
    /** As it was when the scene was opened. */
    note,
    /** A try had no answer: until another one succeeds there is something to save. */
    hasSent,
    isBusy,
    save(text: string) {
      const done = note ? currentTexts.NOTE_SAVED : currentTexts.NOTE_ADDED
      void send(createOrUpdateNote({ ...place, text, author }), text, { text: done, iconName: 'comment_big' })
    },
    remove() {
      const notice = { text: currentTexts.NOTE_DELETED, iconName: 'comment_big', addition: 'delete' } as const
      void send(deleteNote(place), '', notice)
    },
  }
}
