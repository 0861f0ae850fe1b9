import { useTexts } from '@/texts/useTexts'
import { HorisontalLineWithIcon } from '@/ui/HorisontalLine'
import { StyledPadding } from '@/ui/Layout'
import { UniversalRow } from '@/ui/UniversalRow'

/** Where every route begins. */
export function IncomingCall({ onPress }: { onPress?: () => void }) {
  const texts = useTexts()
  return (
    <>
      <UniversalRow
        leftIcon={{ name: 'client' }}
        leftText={texts.TELNUMS_CLIENT}
        leftSmallText={texts.TELNUMS_CLIENT_INCOMING_CALL}
        analyticsEvent={onPress}
        withoutTouchEffect
        disableBottomLine
      />
      <NextStep />
    </>
  )
}

/** The line from one step of a route to the next. */
export function NextStep() {
  return (
    <StyledPadding marginTop={8} marginBottom={8}>
      <HorisontalLineWithIcon icon={{ name: 'arrow_down', size: 30 }} />
    </StyledPadding>
  )
}
