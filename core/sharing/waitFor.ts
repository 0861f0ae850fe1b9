import { SceneRouter } from '@/core/router'
import { currentTexts } from '@/texts/table'

type Outcome<Result> = { result: Result } | 'failed' | 'cancelled'

/** Shows that the work is under way. The user may stop waiting for it; its result is then dropped. */
export function waitFor<Result>(work: () => Promise<Result>): Promise<Outcome<Result>> {
  return new Promise(resolve => {
    const popup = SceneRouter.open('popupWaitShare', {
      text: currentTexts.WAIT,
      onCancel: () => resolve('cancelled'),
    })
    const end = (outcome: Outcome<Result>) => {
      SceneRouter.close(popup)
      resolve(outcome)
    }
    work().then(
      result => end({ result }),
      () => end('failed'), // the error itself may name the address
    )
  })
}
