import type { IconName } from '@/assets/icon_sets/names'
import { getUserRightsKeyName } from '@/core/access/roles'
import type { AccountRecord, ForwardingSettings } from '@/core/requests/employees'
import { haveNonDidtalSymbol } from '@/core/utils/patterns'
import { currentTexts } from '@/texts/table'

export interface Detail {
  icon: IconName
  label: string
  value: string | undefined
}

/** What is known of an employee, line by line; what has no value is left out. */
export function listDetails(employee: AccountRecord, role: string | undefined, hasSim: boolean): Detail[] {
  const { l, ext, fsim, e, t, ft, rr } = employee
  const texts = currentTexts
  const details: Detail[] = [
    { icon: 'user_name', label: texts.LOGIN, value: l },
    { icon: 'manager', label: texts.LAW, value: getUserRightsKeyName(role) },
    { icon: 'phone', label: texts.GROUPS_INNER_NUM, value: ext },
    { icon: 'sim_card', label: texts.SIM_CARD_PROFILE, value: hasSim ? fsim : undefined },
    { icon: 'email', label: texts.EMAIL, value: e },
    { icon: 'smartphone', label: texts.SETTINGS_PROFILE_MY_PHONE, value: haveNonDidtalSymbol(t) ? t : t && (ft ?? t) },
    { icon: 'redirect', label: texts.SETTINGS_FORWARDER, value: describeForwarding(rr) },
  ]
  return details.filter(({ value }) => value)
}

function describeForwarding(forwarding: ForwardingSettings | null | undefined) {
  if (!forwarding?.state) return currentTexts.SETTINGS_ACCOUNTS_EDIT_FORWARDER_ON
  return forwarding.forward
    ? currentTexts.SETTINGS_ACCOUNTS_FORWARDER_ONLY_MOBILE
    : currentTexts.SETTINGS_ACCOUNTS_FORWARDER_ON
}
