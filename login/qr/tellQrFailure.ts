import { analyticsEvent } from '@/core/analytics/events'
import { ADDITION_ICONS } from '@/core/config/constants'
import { FORBIDDEN, NO_ANSWER } from '@/core/exchange/refusals'
import { tell } from '@/core/router/messages'
import { isAndroid } from '@/platform/look'
import type { TextKey } from '@/texts/keys'
import { currentTexts } from '@/texts/table'

interface Failure {
  text: TextKey
  /** Its name in the reports; none for what isn't the code's fault. */
  report?: string
}

const expired: Failure = { text: 'QR_ERROR_TIMEOUT', report: 'expired' }

const failures: Partial<Record<string, Failure>> = {
  EXTERNAL: { text: 'QR_ERROR_EXTERNAL', report: 'wrong_code' },
  APP_MARKET: { text: 'QR_ERROR_INSTALLATION_CODE', report: 'install_code' },
  TIMEOUT: expired,
  ALREADY_USED: expired,
  OUTDATED: expired,
  [NO_ANSWER]: { text: 'NO_SERVER_TEXT' },
  OFFLINE: { text: 'ERROR_NO_NETINFO' },
  [FORBIDDEN]: { text: 'BLOCKED_IP_ALERT' },
}

interface Ways {
  onRepeat: () => void
  onCancel: () => void
}

/** Says why a scanned code signs nobody in, and offers to scan again or to give up. */
export function tellQrFailure(code: string, { onRepeat, onCancel }: Ways) {
  const { text, report } = failures[code] ?? { text: 'QR_ERROR_AUTH', report: 'error' }
  if (report) analyticsEvent('qr_auth_fail', { error: report })

  void tell({
    scene: 'popupLogin',
    text: currentTexts[text].replace('{1}', () => code),
    icon: { name: 'qr_big', addition: ADDITION_ICONS.ERROR },
    close: currentTexts.CANCEL,
    action: {
      title: isAndroid ? currentTexts.QR_REPEAT_ANDROID : currentTexts.QR_REPEAT_IOS,
      method: () => analyticsEvent('qr_scan_repeat'),
    },
    onCancel,
  }).then(onRepeat) // however it is closed, the camera must not stand still
}
