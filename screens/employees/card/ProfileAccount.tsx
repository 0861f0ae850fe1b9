import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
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
import { EmployeeDetails } from './EmployeeDetails'

/** What the company knows of the user himself. */
export function ProfileAccount() {
  const texts = useTexts()
  const user = useOwnLogin()
  const hasSim = useAppSelector(state => state.login.partner === 'duskvane')
  const answer = useAnswer(getAccountProfile(user))
  const employee = answer.data?.user

  useOpened('ProfileAccount', ampEvents.SETTINGS_PROFILE)

  return (
    <Page
      hasTabBar
      testID="profile"
      title={texts.SETTINGS_PROFILE}
      back={{ action: 'settings' }}
      loaded={{ ...answer, data: employee }}
      log={{ tag: 'ProfileAccount', step: 'ProfileAccount getAccountProfile' }}
      placeholder={<ProfileCardLoading />}
    >
      {employee && (
        <EmployeeDetails
          employee={employee}
          role={employee.userRole ?? employee.r ?? 'u'}
          hasSim={hasSim}
          onPicturePress={() => analyticsEvent('click_profile', 'place', 'photo')}
        />
      )}
      <HorisontalLine large />
      <StyledPadding paddingTop={20} paddingBottom={20}>
        <WhiteButton
          testID="edit_profile"
          text={texts.SETTINGS_PROFILE_EDIT}
          onPress={() => SceneRouter.open('profileEdit')}
        />
      </StyledPadding>
    </Page>
  )
}
