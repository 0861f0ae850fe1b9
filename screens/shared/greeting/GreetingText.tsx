import { getGreetingText, isStandardGreeting } from '@/core/company/greetings'
import type { MediaFile } from '@/core/requests/media'
import type { Texts } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { ViewCard } from '@/ui/pages/Layout'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { P } from '@/ui/texts/Typography'
import type { GreetingProps } from './types'

interface GreetingTextProps extends Pick<GreetingProps, 'defaultGreeting' | 'IVRMessage' | 'additionalMessage'> {
  isCustom: boolean
  file?: MediaFile
  /** The company may have no further files. */
  isFull: boolean
}

/** Tells what callers hear, or how to come to a file of one's own. */
export function GreetingText(props: GreetingTextProps) {
  const { defaultGreeting, IVRMessage, additionalMessage } = props
  const texts = useTexts()
  const standardText = IVRMessage ? texts.IVR_WITHOUT_MESSAGE_TEXT : defaultGreeting.text
  return (
    <ViewCard marginTop={10}>
      {typeof additionalMessage === 'string' ? <P>{additionalMessage}</P> : additionalMessage}
      {additionalMessage && <HorisontalLine marginTop={10} marginBottom={10} />}
      <P testID="greeting_text">{props.isCustom ? getCustomText(texts, props) : standardText}</P>
    </ViewCard>
  )
}

function getCustomText(texts: Texts, { file, isFull }: GreetingTextProps) {
  if (!file) return isFull ? texts.MEDIA_LIMIT_ALERT : texts.GREET_LOADING_TEXT
  const isOurs = !isStandardGreeting(file.storageFileName)
  const about = isOurs ? `${texts.LOADED_FILE}:\n${file.fileName}` : getGreetingText(file.storageFileName)
  return isFull ? `${texts.MEDIA_LIMIT_ALERT}\n\n${about}` : about
}
