import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { useOpened } from '@/core/analytics/useOpened'
import type { SceneProps } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { Input } from '@/ui/fields/Input'
import { KeyboardScrollWrapper } from '@/ui/pages/KeyboardScrollWrapper'
import { SpaceForMainHeader } from '@/ui/pages/Layout'
import { LeftBackButton } from '@/ui/pages/LeftBackButton'
import { MainHeader } from '@/ui/pages/MainHeader'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { P } from '@/ui/texts/Typography'
import { useRecovery } from './useRecovery'

/** Has the exchange send a link for a new password. */
export function RestorePassword({ email }: SceneProps['restorePassword']) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const [login, setLogin] = useState(email)
  const { error, isBusy, check, send, clearError } = useRecovery()
  const { close } = useScene()

  useOpened('RestorePassword', ampEvents.RECOVERY_OPEN)

  function edit(text: string) {
    setLogin(text)
    clearError()
  }

  return (
    <View style={styles.page}>
      <SpaceForMainHeader />
      <KeyboardScrollWrapper
        testID="RestorePassword View"
        noRight
        content={
          <View style={styles.content}>
            <P top={20} bottom={10}>
              {texts.RESTORE_PASSWORD_TEXT}
            </P>
            {isIos && <HorisontalLine />}
            <Input
              autoFocus
              testID="RestorePassword Input"
              placeholder={texts.BINDING_LOGIN}
              value={login}
              error={error && texts[error]}
              disable={isBusy}
              keyboardType="email-address"
              autoComplete="username"
              autoCapitalize="none"
              autoCorrect={false}
              returnKeyType="send"
              onChangeText={edit}
              handleOnBlur={() => check(login)}
              onSubmitEditing={() => void send(login)}
            />
            <ButtonBLK
              title={texts.CONTINUE}
              disabled={!!error}
              loading={isBusy}
              marginTop={styles.button.marginTop}
              testID="RestorePassword Button"
              onPress={() => void send(login)}
            />
          </View>
        }
      />
      <MainHeader title={texts.RESTORE_PASSWORD} leftIcon={<LeftBackButton disabled={isBusy} onPress={close} />} />
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.BACKGROUND },
    content: { paddingHorizontal: constants.containerPadding },
    button: { marginTop: constants.contentPadding },
  })
