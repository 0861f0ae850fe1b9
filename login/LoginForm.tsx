import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { StyleSheet, View, type TextInput } from 'react-native'
import { useAppSelector } from '@/core/store/store'
import { isIos } from '@/platform/look'
import { addressKeyboard } from '@/platform/textField'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { Input } from '@/ui/fields/Input'
import { InputPassword } from '@/ui/fields/InputPassword'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { ValidationError, ValidationView } from '@/ui/texts/ValidationError'
import { findLoginError, readTyped, showLogin, toLogin } from './typedLogin'

interface LoginFormProps {
  defaultLogin?: string | null
  /** Why the last attempt failed; shown until the user changes something. */
  errorMessage?: string
  /** An attempt is under way. */
  isBlockInputs: boolean
  /** Hears of each change of the login. */
  setLogin: (login: string) => void
  onPressButtonEnter: (login: string, password: string) => void
}

interface Errors {
  login?: TextKey
  password?: TextKey
}

/** The field in use last. A failure may build the form anew: the user goes on where he was. */
let lastField: 'login' | 'password' | undefined

/** Login and password, checked before they are handed on. */
export function LoginForm(props: LoginFormProps) {
  const { defaultLogin, errorMessage, isBlockInputs, setLogin, onPressButtonEnter } = props
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const [typed, setTyped] = useState(defaultLogin ?? '')
  const [password, setPassword] = useState('')
  const [errors, setErrors] = useState<Errors>({})
  const [isEdited, setEdited] = useState(false)
  const loginField = useRef<TextInput>(null)
  const passwordField = useRef<TextInput>(null)
  const scene = useAppSelector(state => state.routes.scene)

  const goOn = useEffectEvent(() => {
    if (scene !== 'loginScene' || isBlockInputs || !lastField) return
    const field = { login: loginField, password: passwordField }[lastField]
    field.current?.focus()
  })
  useEffect(() => {
    if (scene === 'popupLogin') return () => goOn()
  }, [scene])

  function editLogin(text: string) {
    const next = readTyped(typed, text)
    setTyped(next)
    setErrors({ ...errors, login: undefined })
    setEdited(true)
    setLogin(toLogin(next))
  }

  function editPassword(text: string) {
    setPassword(text)
    setErrors({ ...errors, password: undefined })
    setEdited(true)
  }

  function checkLogin() {
    const login = toLogin(typed)
    if (login) setErrors({ ...errors, login: findLoginError(login) })
  }

  function submit() {
    const login = toLogin(typed)
    const secret = password.trim()
    const found: Errors = { login: findLoginError(login), password: secret ? undefined : 'PASSWORD_REQUIRED' }
    setErrors(found)
    if (found.login || found.password || isBlockInputs) return
    setEdited(false)
    onPressButtonEnter(login, secret)
  }

  const isErrorShown = errorMessage && !isEdited && !isBlockInputs
  return (
    <View>
      {isIos && <HorisontalLine />}
      <Input
        ref={loginField}
        testID="auth_input_login"
        placeholder={texts.LOGINTEL}
        value={showLogin(typed)}
        error={errors.login && texts[errors.login]}
        disable={isBlockInputs}
        autoFocus={!!errorMessage && lastField === 'login'}
        {...addressKeyboard}
        autoComplete="username"
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="next"
        submitBehavior="submit"
        onChangeText={editLogin}
        handleOnFocus={() => (lastField = 'login')}
        handleOnBlur={checkLogin}
        onSubmitEditing={() => passwordField.current?.focus()}
      />
      <InputPassword
        ref={passwordField}
        testID="login_password"
        placeholder={texts.PASSWORD}
        value={password}
        error={errors.password && texts[errors.password]}
        disable={isBlockInputs}
        autoFocus={!!errorMessage && lastField === 'password'}
        autoComplete="current-password"
        returnKeyType="go"
        onChangeText={editPassword}
        handleOnFocus={() => (lastField = 'password')}
        onSubmitEditing={submit}
      />
      {isErrorShown && (
        <ValidationView topPosition={styles.error.marginTop} withoutBottom>
          <ValidationError testID="login_error">{errorMessage}</ValidationError>
        </ValidationView>
      )}
      <View style={styles.button}>
        <ButtonBLK title={texts.ENTER} loading={isBlockInputs} onPress={submit} testID="LoginForm EnterButton" />
      </View>
    </View>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    error: { marginTop: constants.contentPaddingSmall },
    button: { paddingTop: constants.contentPadding },
  })
