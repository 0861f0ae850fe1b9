import { store } from '@/core/store/store'
import { formatPhone } from '@/core/utils/patterns'
import { openLink } from '@/platform/links'

/** The button of a message that calls the partner's support; there is none without its number. */
export function callPartner() {
  const telnum = store.getState().login.partnerInfo?.telnum
  return telnum ? { title: telnum, method: () => void openLink(`tel:${formatPhone(telnum)}`) } : undefined
}
