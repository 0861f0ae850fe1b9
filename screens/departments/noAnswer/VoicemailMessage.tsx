import { backendTexts } from '@/texts/backendTexts'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { LeftRightPadding } from '@/ui/pages/Layout'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { StyledInfo } from '@/ui/texts/Typography'
import { Greeting } from '../../shared/greeting/Greeting'
import type { TimeoutDraft } from './useTimeoutDraft'

/** What callers hear before they leave a message. Another department has a message of its own. */
export function VoicemailMessage({ draft, hadOwn }: { draft: TimeoutDraft; hadOwn: boolean }) {
  const texts = useTexts()
  const { constants } = useTheme()
  const { action, target, message, setMessage } = draft

  if (action === 'acc_group' && target?.destination.startsWith('@')) {
    return (
      <LeftRightPadding>
        <StyledInfo>{texts.GROUP_TIMEOUT_OTHER_GROUP_SETTINGS_TITLE}</StyledInfo>
        <StyledInfo>{texts.GROUP_TIMEOUT_OTHER_GROUP_SETTINGS}</StyledInfo>
      </LeftRightPadding>
    )
  }
  return (
    <>
      {hadOwn && <CommonTitle>{texts.GROUPS_TIMEOUT_MESSAGE_VOICEMAIL}</CommonTitle>}
      <Greeting
        defaultGreeting={{ text: backendTexts.GROUP_TIMEOUT_VOICEMAIL_TEXT ?? '', urlName: 'queue_notavailable.wav' }}
        customGreeting={message.greeting}
        isCustomSelected={message.isCustomGreeting}
        uploadButtonText={texts.LOAD_MESSAGE}
        recordButtonText={texts.RECORD_MESSAGE}
        paddingTop={constants.contentPadding}
        onGreetingChange={setMessage}
      />
    </>
  )
}
