/*
 * Shows the partner's number from the login state as a link, or nothing while there is none.
 */
import { useAppSelector } from '@/core/store/store'
import { formatNoWrap, formatPhone } from '@/core/utils/patterns'
import { openLink } from '@/platform/links'
import { platform } from '@/platform/look'
import { useTheme } from '@/theme/useTheme'
import { LinkInText, type LinkInTextProps } from './LinkInText'

/** The partner's support number; a press dials it. */
export function TelnumLink(props: Omit<LinkInTextProps, 'text' | 'link' | 'onPress' | 'log'>) {
  const { constants } = useTheme()
  const telnum = useAppSelector(state => state.login.partnerInfo?.telnum) ?? ''
  if (!telnum) return null

  // Passed as onPress, so LinkInText runs it and does not open an address of its own. iOS gets
  // telprompt, other platforms tel.
  const dial = () => void openLink(`${platform === 'ios' ? 'telprompt' : 'tel'}:${formatPhone(telnum)}`)
  return <LinkInText top={constants.contentPaddingSmall} {...props} text={formatNoWrap(telnum)} onPress={dial} />
}
