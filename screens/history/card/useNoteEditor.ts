import { useState } from 'react'
import { createOrUpdateNote, deleteNote } from '@/core/requests/history'
import { useBack, useScene } from '@/core/router/scene'
import type { Command } from '@/core/session/types'
import { useSave } from '@/core/session/useSave'
import { useOwnLogin } from '@/core/session/useOwnLogin'
import { toDomainTime } from '@/core/utils/dates'
import { currentTexts } from '@/texts/table'
import type { BlackBoxProps } from '@/ui/popups/types'
import type { CallInfo } from '../types'
import { findNote, keepNote } from './notes'
import { notify } from './notify'

/** Stores the note of a call at the exchange. The scene closes once that is done; else the user keeps what he has written. */
export function useNoteEditor(call: CallInfo) {
  const author = useOwnLogin()
  const scene = useScene()
  const [note] = useState(() => findNote(call))
  const { save, isSaving: isBusy } = useSave()
  useBack(() => isBusy) // whoever has left isn't told when it fails
  const place = { uid: call.uid, start: toDomainTime(call.rawData.s).toISOString() }

  async function send(command: Command, text: string, notice: BlackBoxProps) {
    const answer = await save(command)
    if (!answer?.ok) return

    scene.close()
    keepNote(call.rawData, text)
    notify(notice)
  }

  return {
    /** As it was when the scene was opened. */
    note,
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
