import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useForm } from '@/core/form/useForm'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { checkEmailOrEmpty } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { Input } from '@/ui/fields/Input'
import { MultilineInput } from '@/ui/fields/MultilineInput'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { StyledInfo } from '@/ui/texts/Typography'
import { UniversalH2 } from '@/ui/texts/UniversalH2'
import { LONGEST_MESSAGE } from './longestMessage'
import { useFeedback } from './useFeedback'

/** A message to the makers of the app, who answer by e-mail. */
export function Feedback() {
  const texts = useTexts()
  const scene = useScene()
  const role = useAppSelector(state => state.login.role)
  const form = useForm({
    isNew: true,
    initial: { message: '', email: '' },
    rules: {
      message: message => !message && texts.SETTINGS_FEEDBACK_MESSAGE_ERROR,
      email: email => !checkEmailOrEmpty(email) && texts.ACCOUNT_ERROR_EMAIL,
    },
  })
  const send = useFeedback({
    onSend: () => analyticsEvent('feedback_submit'),
    onRefused: () => analyticsEvent('feedback_error'),
  })

  useOpened('Feedback')

  async function submit() {
    if (!(await send({ ...form.values, role }))) return
    scene.close()
    SceneRouter.open('blackBox', {
      iconName: 'email_large',
      text: texts.SETTINGS_FEEDBACK_DONE_BLACKBOX,
      isTabBar: true,
    })
  }

  return (
    <Page isForm title={texts.SETTINGS_FEEDBACK} back={{ title: texts.CANCEL }}>
      <StyledPadding paddingTop={20}>
        <UniversalH2>{texts.SETTINGS_FEEDBACK_MESSAGE}</UniversalH2>
        <MultilineInput
          autoFocus
          testID="feedback_message"
          placeholder={texts.SETTINGS_FEEDBACK_MESSAGE_PLACEHOLDER}
          accessibilityLabel={texts.SETTINGS_FEEDBACK_MESSAGE}
          maxLength={LONGEST_MESSAGE}
          {...form.field('message')}
        />
        <UniversalH2 style={{ marginTop: 20 }}>{texts.EMAIL}</UniversalH2>
        <Input
          testID="feedback_email"
          placeholder={texts.SETTINGS_ACCOUNTS_PLACEHOLDER_MAIL}
          accessibilityLabel={texts.EMAIL}
          keyboardType="email-address"
          autoComplete="email"
          {...form.field('email')}
        />
        <StyledInfo>{texts.SETTINGS_FEEDBACK_EMAIL_LABEL}</StyledInfo>
        <ButtonBLK
          isDefault
          testID="send_feedback"
          title={texts.SETTINGS_FEEDBACK_SEND}
          disabled={!form.values.message || !!form.errorOf('email')}
          style={{ alignSelf: 'center', marginTop: 20 }}
          onPress={() => void submit()}
        />
      </StyledPadding>
    </Page>
  )
}
