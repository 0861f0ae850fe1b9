import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { getAccountProfile } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { useAnswer } from '@/core/session/useAnswer'
import { useOwnLogin } from '@/core/session/useOwnLogin'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { StyledPadding } from '@/ui/Layout'
import { Page } from '@/ui/Page'
import { ProfileCardLoading } from '@/ui/Skeletons'
import { WhiteButton } from '@/ui/WhiteButton'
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
