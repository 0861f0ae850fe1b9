import { answersOf } from '@/core/exchange/answers'
import { ask } from '@/core/exchange/ask'
import type { Command, Failure, Sender } from '@/core/exchange/types'
import { getSim } from '@/core/requests/sims'
import { SceneRouter, type SceneId } from '@/core/router'
import { tell } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'
import { offerRetry } from './offerRetry'

/**
 * "unknown": the exchange didn't say, and the user has given up asking it, or has gone on to something else. Nothing may
 * be done then, and nothing is lost.
 */
export type Existence = 'there' | 'gone' | 'unknown'

interface EntityCheck<Reply> {
  ws: Sender
  apiObj: Command<Reply>
  /** The field of the reply that holds the record. */
  entityName: keyof Reply & string
  /** Told when it is gone; the answer comes after the user has closed these words. */
  errorText: string
  /** The scene that asks: once the user has left it, he is told nothing. */
  scene?: SceneId
}

/** Makes sure that a record still exists before something is done with it. The exchange is always asked anew. */
export const checkEntity = <Reply>({ ws, apiObj, entityName, errorText, scene }: EntityCheck<Reply>) =>
  checkExistence(ws, apiObj, reply => !!reply?.[entityName], errorText, scene)

/** The same for a SIM card, which the exchange only shows in its list. */
export const checkSimAvalability = ({ ws, simTn, scene }: { ws: Sender; simTn: string; scene?: SceneId }) =>
  checkExistence(
    ws,
    getSim(),
    reply => !!reply?.sims?.some(sim => sim.tn === simTn),
    currentTexts.SIM_NOT_AVAILABLE,
    scene,
  )

let endLastCheck = () => {}

/** Of several taps the last one counts: a new check ends the one before, which then opens and tells nothing. */
export function beginCheck() {
  endLastCheck()
  let isOver = false
  const end = new Promise<undefined>(resolve => {
    endLastCheck = () => {
      isOver = true
      resolve(undefined)
    }
  })
  return { end, isStanding: () => !isOver }
}

async function checkExistence<Reply>(
  session: Sender,
  command: Command<Reply>,
  isThere: (reply: Reply | null) => boolean,
  goneText: string,
  scene?: SceneId,
): Promise<Existence> {
  const { end, isStanding } = beginCheck()
  for (;;) {
    const answer = await Promise.race([ask(session, command), end])
    if (!answer) return 'unknown'
    if (answer.ok && isThere(answer.data)) {
      answersOf(session).keep(command, answer.data) // a card that opens now has something to show at once
      return 'there'
    }
    if (scene && !SceneRouter.isOnTop(scene)) return 'unknown'
    if (answer.ok || isUnknownObject(answer)) {
      await tell({ icon: { name: 'cross_big' }, text: goneText })
      return 'gone'
    }
    if (!(await offerRetry(answer, { request: command[''], scene, isStanding }))) return 'unknown'
  }
}

const UNKNOWN_OBJECT = 'Unknown domain object'

/** For a record that an answer should have held. */
export const unknownObject: Failure = { ok: false, reason: 'refused', error: UNKNOWN_OBJECT }

/** Any other refusal may pass: whoever took it for a deletion would throw the user's edits away. */
export const isUnknownObject = ({ error }: Failure) => String(error).startsWith(UNKNOWN_OBJECT)
