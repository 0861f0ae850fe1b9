import type { TelnumInfo } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { StyledPadding, ViewCard } from '@/ui/pages/Layout'
import { P } from '@/ui/texts/Typography'
import { useCheckPhone } from './routing/useCheckPhone'
import { useSwitchOff } from './useSwitchOff'
import { useSwitchOn } from './useSwitchOn'

interface PhoneButtonsProps {
  info: TelnumInfo
  abc?: string
  isOwn?: boolean
  /** Told before the list is shown, which learns of it by itself. */
  onSwitchedOff: () => void
}

/** What can be done with a number. */
export function PhoneButtons(props: PhoneButtonsProps) {
  return (
    <StyledPadding paddingTop={20} paddingBottom={20}>
      {props.info.disabled ? <OffButtons info={props.info} /> : <OnButtons {...props} />}
    </StyledPadding>
  )
}

function OnButtons({ info: { tn, ftn = '' }, abc, isOwn, onSwitchedOff }: PhoneButtonsProps) {
  const texts = useTexts()
  const checkPhone = useCheckPhone()
  const { switchOff, isAsking } = useSwitchOff({ tn, ftn, onSwitchedOff })

  async function edit() {
    if (await checkPhone(tn)) SceneRouter.open('phoneEdit', { tn, title: ftn, abc })
  }
  return (
    <>
      <WhiteButton testID="phone_edit" text={texts.GROUP_SETT_TELNUM} onPress={edit} />
      {!isOwn && (
        <WhiteButton
          testID="phone_off"
          text={texts.DISABLE_NUMBER}
          selected={isAsking}
          marginTop={20}
          onPress={switchOff}
        />
      )}
    </>
  )
}

function OffButtons({ info: { tn } }: { info: TelnumInfo }) {
  const texts = useTexts()
  const switchOn = useSwitchOn(tn)
  return (
    <>
      <ViewCard marginBottom={20}>
        <P>{texts.TELNUMS_DISABLED_TEXT}</P>
      </ViewCard>
      <WhiteButton testID="phone_on" text={texts.TELNUMS_DISABLED_BUTTON} onPress={switchOn} />
    </>
  )
}
