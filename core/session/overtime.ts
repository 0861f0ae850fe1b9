import { requestTimeout } from '@/core/config/constants'
import { isRecord } from './frames'

/** Whether the guard that was armed at that time has fired: what comes now is no longer waited for. */
export const isRequestOvertime = (start: Date | number) => Date.now() - Number(start) > requestTimeout

/** Marks a reply that has come after its guard with the time it took. */
export function processTimeoutData<Reply>(reply: Reply, start: Date | number): Reply {
  return isRecord(reply) && isRequestOvertime(start)
    ? Object.assign(reply, { responseTime: Date.now() - Number(start) })
    : reply
}
