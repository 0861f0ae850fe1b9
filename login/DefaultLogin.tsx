import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, Text, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { logContentView } from '@/core/analytics/crashLog'
import { SceneRouter, type SceneProps } from '@/core/router'
import { setBlockedIP } from '@/core/store/loginActions'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { KeyboardScrollWrapper } from '@/ui/pages/KeyboardScrollWrapper'
import { StatusBarView } from '@/ui/pages/Layout'
import { MainHeader } from '@/ui/pages/MainHeader'
import { Foot } from './Foot'
import { LoginForm } from './LoginForm'
import { LoginLinks } from './LoginLinks'
import { Logo } from './Logo'
import { isRefusal, tellBlockedAddress, tellFailure } from './tellFailure'
import { takeLatestAttempt, useSignIn } from './useSignIn'

/** From here on the title has left the screen, and a small header takes its place. */
const HEADER_OFFSET = 100

const ONBOARDING_DELAY_MS = 300

/** Signs in with a login and a password, and leads to the other ways in. */
export function DefaultLogin({ isOnboarding, onboardingUpdateFunction, refreshLogin }: SceneProps['loginScene']) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { account, error } = useAppSelector(state => state.login)
  const { isBusy, signIn, attempt } = useSignIn()
  const login = useRef(account ?? '')
  const [isScrolled, setScrolled] = useState(false)

  useFailure(attempt)
  useBlockedAddress()

  useEffect(() => {
    if (!isOnboarding || !onboardingUpdateFunction) return
    const timer = setTimeout(onboardingUpdateFunction, ONBOARDING_DELAY_MS)
    return () => clearTimeout(timer)
  }, [isOnboarding, onboardingUpdateFunction])

  useEffect(() => {
    if (!refreshLogin) return
    SceneRouter.open('blackBox', { iconName: 'email_large', text: currentTexts.RESTORE_PASSWORD_POPUP_TEXT })
  }, [refreshLogin])

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset
    if (y !== HEADER_OFFSET) setScrolled(y > HEADER_OFFSET)
  }

  return (
    <View style={styles.page}>
      <StatusBarView />
      <KeyboardScrollWrapper
        testID="Login View"
        noRight
        onScroll={handleScroll}
        scrollEventThrottle={16}
        content={
          <>
            <View style={styles.top}>
              <Logo />
              <View style={styles.titleBox}>
                {!isScrolled && (
                  <Text role="heading" aria-level={1} style={styles.title}>
                    {texts.LOGIN_ENTER}
                  </Text>
                )}
              </View>
              <Text style={styles.subtitle}>{texts.LOGIN_ENTER_LK}</Text>
              <LoginForm
                defaultLogin={account}
                errorMessage={isRefusal(error) ? texts.WRONG_PASS_LOGIN : undefined}
                isBlockInputs={isBusy}
                setLogin={text => (login.current = text)}
                onPressButtonEnter={signIn}
              />
            </View>
            <LoginLinks onRestorePassword={() => SceneRouter.open('restorePassword', { email: login.current })} />
            <Foot />
          </>
        }
      />
      {isScrolled && <MainHeader title={texts.LOGIN_ENTER} withShadow />}
    </View>
  )
}

/** Tells once, when the screen is shown, why the last attempt failed. */
function useFailure(attempt: ReturnType<typeof useSignIn>['attempt']) {
  const { error, partnerInfo } = useAppSelector(state => state.login)

  const begin = useEffectEvent(() => {
    const failed = takeLatestAttempt()
    if (error) return tellFailure(error, partnerInfo?.telnum, () => failed && attempt(failed.account, failed.password))
    logContentView('Login')
    amplitudeEvent(ampEvents.LOGIN_OPEN)
  })
  useEffect(() => begin(), [])
}

function useBlockedAddress() {
  const dispatch = useAppDispatch()
  const isBlocked = useAppSelector(state => state.login.blockedIP)

  useEffect(() => {
    if (isBlocked) void tellBlockedAddress().then(() => dispatch(setBlockedIP(false)))
  }, [isBlocked, dispatch])
}

const makeStyles = ({ colors, constants, MainHeader: header, LoginSubTitle: subtitle }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.BACKGROUND },
    top: { paddingHorizontal: constants.containerPadding },
    titleBox: { minHeight: 60, justifyContent: 'flex-end' },
    title: { ...header.fontStylesLarge, color: header.textColorLarge, fontSize: header.fontSizeLarge },
    subtitle: {
      ...subtitle.fontStyles,
      paddingTop: 5,
      marginBottom: subtitle.marginBottom,
      color: subtitle.textColor,
      fontSize: subtitle.fontSize,
    },
  })
