import { useState } from 'react'
import { login } from '@/core/session/signIn'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { ButtonBLK } from '@/ui/ButtonBLK'
import { Input } from '@/ui/Input'
import { InputPassword } from '@/ui/InputPassword'
import { PaddingView } from '@/ui/Layout'

/** A plain way in until the sign-in screen is there. */
export function FirstLogin() {
  const texts = useTexts()
  const dispatch = useAppDispatch()
  const error = useAppSelector(state => state.login.error)
  const [account, setAccount] = useState('')
  const [password, setPassword] = useState('')

  return (
    <PaddingView paddingTop={100}>
      <Input value={account} onChangeText={setAccount} placeholder={texts.ENTER} error={error} testID="login_account" />
      <InputPassword value={password} onChangeText={setPassword} testID="login_password" />
      <ButtonBLK title={texts.LOGIN_ENTER} onPress={() => dispatch(login(account, password))} testID="login_submit" />
    </PaddingView>
  )
}
