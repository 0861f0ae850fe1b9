import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent, amplitudeSafeUserProp, amplitudeUserProps } from '@/core/analytics/amplitude'
import { metricaAccount, setAnalyticProps } from '@/core/analytics/events'
import { prepareReport } from '@/core/analytics/sentEvents'
import type { Session } from '@/core/exchange/types'
import type { LoginResult } from '@/core/requests/loginResult'
import { store } from '@/core/store/store'
import { usageAnalytics } from '@/platform/analyticsServices'
import { getDeviceId } from '@/platform/device'
import { ampAuthProps } from './ampAuthProps'

/** Tells the usage statistics whose app this is. */
export function setLoginParams(account: string, result: LoginResult) {
  void getDeviceId().then(id => usageAnalytics.setProfileId(id))
  usageAnalytics.event('LoginAction', prepareReport('usage', 'LoginAction'))
  setAnalyticProps({
    account: metricaAccount(account),
    lastlogin: metricaAccount(account),
    loggedin: true,
    dvid: '',
    ny_stat2021: Boolean(result.newYearStatistics2021?.newYearStatistics),
  })
}

/** Reports a sign-in by the user's own hand. It asks the exchange about the company, so nobody may wait for it. */
export async function reportSignIn(session: Session, account: string, result: LoginResult, way: 'pbx' | 'qr') {
  amplitudeUserProps({ '[Account] Auth type': way })
  const { dateActivityItems } = store.getState().settings
  const properties = await ampAuthProps(session, account, result, dateActivityItems)
  amplitudeSafeUserProp('[Account] First login', new Date().toISOString().slice(0, 10))
  amplitudeEvent(ampEvents.AUTH_SUCCESS, {}, properties)
}
