/*
 * Draws the fixed beginning of a route: a row for the calling client without touch effect, and
 * below it the arrow that leads on. NextStep is exported by itself, so the same arrow can stand
 * between later steps with equal margins.
 */
import { useTexts } from '@/texts/useTexts'
import { StyledPadding } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLineWithIcon } from '@/ui/surfaces/HorisontalLine'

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
