import { tell } from '@/core/router/messages'
import { currentTexts } from '@/texts/table'

let isTold = false

/** For somebody who is signed in. Each try to connect ends like the last, so it is told once at a time. */
export function tellBlockedAddress() {
  if (isTold) return
  isTold = true
  void tell({ icon: { name: 'cross_big' }, text: currentTexts.BLOCKED_IP_ALERT }).then(() => (isTold = false))
}
