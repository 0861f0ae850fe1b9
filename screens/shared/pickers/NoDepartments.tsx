import { getExchangeUrl } from '@/core/session/address'
import { useAppSelector } from '@/core/store/store'
import { splitAccount } from '@/core/utils/screens'
import { useTexts } from '@/texts/useTexts'
import { LinkInText } from '@/ui/LinkInText'
import { NoContentScreen } from '@/ui/NoContentScreen'

/** A company without departments can make them in its web interface. */
export function NoDepartments() {
  const texts = useTexts()
  const account = useAppSelector(state => state.auth.account ?? '')
  const { user, domain = '' } = splitAccount(account)
  const link = getExchangeUrl(domain, `/#${user}/groups`)
  return (
    <NoContentScreen
      withScrollView
      icon={{ name: 'department_big' }}
      pageTitle={texts.GROUPS_NO}
      mainText={
        <>
          {texts.GROUP_DELETED_TEXT}
          <LinkInText text={texts.TELNUMS_GREETING_CUSTOM_LINK} link={link} />
        </>
      }
    />
  )
}
