import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { useGoneRecord } from '@/core/loading/useEntityCheck'
import { getAccountProfile } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { useOwnLogin } from '@/core/store/useOwnLogin'
import { useTexts } from '@/texts/useTexts'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { ProfileCardLoading } from '@/ui/pages/Skeletons'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { showEmployees } from '../employeeChanges'
import { EmployeeDetails } from './EmployeeDetails'
import { useEmployeeCheck } from './useEmployeeCheck'
import { useEmployeeRemoval } from './useEmployeeRemoval'

export interface AccountCardProps {
  /** Without the domain. */
  login: string
  canDeleteAccount?: boolean
}

/** One employee, to be looked at, changed and deleted. */
export function AccountCard({ login, canDeleteAccount = false }: AccountCardProps) {
  const texts = useTexts()
  const user = useOwnLogin()
  const hasSim = useAppSelector(state => state.login.partner === state.settings.partner)
  const answer = useAnswer(getAccountProfile(login))
  const employee = answer.data?.user
  const check = useEmployeeCheck()
  const { removeEmployee, isAsking } = useEmployeeRemoval(employee)

  useOpened('AccountCard', ampEvents.SETTINGS_ACCOUNT)
  useGoneRecord(login, answer.data && !employee, check)

  async function edit() {
    if (await check(login)) SceneRouter.open('accountEdit', { login })
  }

  return (
    <Page
      hasTabBar
      testID="employee"
      title={texts.ACCOUNT}
      back={{ reportedAs: 'AccountCard' }}
      onBack={showEmployees}
      loaded={{ ...answer, data: employee }}
      log={{ tag: 'AccountCard', step: 'AccountsCard getAccountProfile' }}
      placeholder={<ProfileCardLoading />}
    >
      {employee && (
        <EmployeeDetails
          employee={employee}
          role={employee.userRole ?? employee.r}
          hasSim={hasSim}
          onPicturePress={() => analyticsEvent('click_employee', 'place', 'photo')}
        />
      )}
      <HorisontalLine large />
      <StyledPadding paddingTop={20} paddingBottom={20} style={gap}>
        <WhiteButton testID="edit_account" text={texts.PROFILE_EDIT} onPress={edit} />
        {canDeleteAccount && login !== user && (
          <WhiteButton
            testID="delete_account"
            text={texts.BUTTON_DELETE_ACCOUNT}
            selected={isAsking}
            onPress={removeEmployee}
          />
        )}
      </StyledPadding>
    </Page>
  )
}

const gap = { gap: 20 }
