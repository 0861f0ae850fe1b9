import { splitAccount } from '@/core/exchange/accountAddress'
import { getExchangeUrl } from '@/core/exchange/address'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { Page } from '@/ui/pages/Page'
import { LinkInText } from '@/ui/texts/LinkInText'
import { showEmployees } from './employeeChanges'
import { showSims } from './sims/simChanges'

/** The lists that the way back may lead to. */
const lists = { accounts: showEmployees, simCards: showSims }

export interface DeletedContentProps {
  /** Whether what was wanted has come about; true unless given. */
  isSuccess?: boolean
  titleText?: string
  text?: string
  linkText?: string
  /** The page of the web interface that the link opens. */
  linkPath?: string
  screen: keyof typeof lists
}

/** Tells that what was being edited exists no longer, and where others are looked after. */
export function DeletedContent(props: DeletedContentProps) {
  const { isSuccess = true, titleText = '', text = '', linkText, linkPath = '', screen } = props
  const texts = useTexts()
  const account = useAppSelector(state => state.auth.account ?? '')
  const { user, domain = '' } = splitAccount(account)

  return (
    <Page header={{ gray: true }} onBack={lists[screen]}>
      <NoContentScreen
        icon={{ name: isSuccess ? 'success' : 'cross_big' }}
        pageTitle={titleText}
        mainText={
          <>
            {`${text}\u00a0`}
            <LinkInText
              text={linkText ?? texts.WEB_INTERFACE_LINK}
              link={getExchangeUrl(domain, `/#${user}/${linkPath}`)}
            />
          </>
        }
      />
    </Page>
  )
}
