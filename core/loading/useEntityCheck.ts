import { useEffect, useEffectEvent, useRef } from 'react'
import type { Command } from '@/core/exchange/types'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'
import { checkEntity } from './checkEntity'
import { useIsInFront } from './useIsInFront'

interface Entity<Reply> {
  /** Asks for one record by its login, id or number. */
  command: (key: string) => Command<Reply>
  /** The field of the reply that holds it. */
  field: keyof Reply & string
  goneText: TextKey
  /** The user has read that it is gone. */
  onGone: () => void
}

/**
 * Makes sure that a record is still there before something is done with it. False too when the user has left the
 * scene meanwhile.
 */
export function useEntityCheck<Reply>({ command, field, goneText, onGone }: Entity<Reply>) {
  const session = useAppSelector(state => state.login.ws)
  const { id: scene } = useScene()

  return async (key: string): Promise<boolean> => {
    if (!session) return false
    const existence = await checkEntity({
      ws: session,
      apiObj: command(key),
      entityName: field,
      errorText: currentTexts[goneText],
      scene,
    })
    if (existence === 'gone') onGone()
    return existence === 'there' && (!scene || SceneRouter.isOnTop(scene))
  }
}

/**
 * An answer without the record of a card means that somebody has deleted it: `check` tells, and leads away. An editor
 * that lies over the card says so itself.
 */
export function useGoneRecord(key: string, isGone: boolean | undefined, check: (key: string) => Promise<boolean>) {
  const isInFront = useIsInFront()
  const isTold = useRef(false)

  const leave = useEffectEvent(() => void check(key))
  useEffect(() => {
    if (isGone && isInFront && !isTold.current) leave()
    isTold.current = !!isGone && (isInFront || isTold.current)
  }, [isGone, isInFront])
}
