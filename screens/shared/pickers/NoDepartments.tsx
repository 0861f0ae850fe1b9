import { splitAccount } from '@/core/exchange/accountAddress'
import { getExchangeUrl } from '@/core/exchange/address'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { LinkInText } from '@/ui/texts/LinkInText'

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
