import { ampErrorTypes } from '@/core/analytics/amplitude'

const internet = { name: 'internet', addition: 'error' } as const
const server = { name: 'server', addition: 'error' } as const

/** What each reason of a failure is called: in reports, in an alert, and on a page that has nothing to show. */
export const failures = {
  offline: {
    type: ampErrorTypes.NO_INTERNET,
    alert: { icon: internet, text: 'ERROR_NO_NETINFO' },
    page: { icon: internet, title: 'NO_NETWORK_TITLE', text: 'NO_NETWORK_TEXT', view: 'No network' },
  },
  timeout: {
    type: ampErrorTypes.NO_SERVER,
    alert: { icon: server, text: 'NO_SERVER_TEXT' },
    page: { icon: server, title: 'NO_SERVER_TITLE', text: 'NO_SERVER_TEXT', view: 'NoServerConnection' },
  },
  refused: {
    type: ampErrorTypes.SMTH_WRONG,
    alert: { icon: { name: 'cross_big', color: 'ERROR' }, text: 'NO_SERVER_TEXT' },
    page: { icon: undefined, title: 'ERROR', text: 'WARNING_TEXT_MORE', view: undefined },
  },
} as const
