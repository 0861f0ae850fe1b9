import type { Failure } from '@/core/exchange/types'
import { SceneRouter, type SceneId } from '@/core/router'
import { CustomErrorAlert } from '@/core/router/alerts'
import handleSendRequest from './handleSendRequest'

/** An error popup comes after the one that it may follow has gone. */
const ALERT_DELAY_MS = 1_000

interface Place {
  /** Name of the command, for the reports. */
  request?: string
  /** The scene that the failure belongs to: once the user has left it, he is not told. */
  scene?: SceneId
  /** Newer data may be there, or on its way, before the failure can be told. */
  isStanding?: () => boolean
  /** "Something went wrong. Please try again." unless given. */
  text?: string
}

/** Tells that a command has failed. Answers whether to try again; false too when there was nobody to tell. */
export function offerRetry(failure: Failure, { request, scene, isStanding, text }: Place = {}): Promise<boolean> {
  const isDue = () => (!scene || SceneRouter.isOnTop(scene)) && isStanding?.() !== false

  return new Promise(resolve => {
    const retry = () => resolve(true)
    const giveUp = () => resolve(false) // of the two, the first one counts
    if (!isDue()) return giveUp()
    if (failure.reason !== 'refused') {
      return void handleSendRequest(retry, failure.reason, { requestType: request, onGiveUp: giveUp })
    }
    setTimeout(() => {
      const alert = isDue() && CustomErrorAlert({ text, requestName: request, reload: retry, closeMethod: giveUp })
      if (!alert) giveUp()
    }, ALERT_DELAY_MS)
  })
}
