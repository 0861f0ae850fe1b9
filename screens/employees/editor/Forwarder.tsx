import { Keyboard } from 'react-native'
import type { ForwardingSettings } from '@/core/requests/employees'
import { isIos } from '@/platform/look'
import { formatPhrase } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { OverFlowShadowView, ShadowBlock } from '@/ui/surfaces/ShadowBlock'
import { Section } from '@/ui/texts/Section'
import { StyledInfo } from '@/ui/texts/Typography'
import { UniversalH2 } from '@/ui/texts/UniversalH2'

interface ForwarderProps {
  settings: ForwardingSettings
  saveInfo: (settings: ForwardingSettings) => void
  /** Called when forwarding is switched on: it needs a number to lead to. */
  activateScroll?: () => void
}

const delays = [
  { delay: null, text: 'SETTINGS_FORWARDER_MOBILE_NOW' },
  { delay: '5', text: 'SETTINGS_FORWARDER_MOBILE_5' },
  { delay: '10', text: 'SETTINGS_FORWARDER_MOBILE_10' },
  { delay: '15', text: 'SETTINGS_FORWARDER_MOBILE_15' },
] as const

/** Whether and how calls follow somebody to his own mobile. */
export function Forwarder({ settings, saveInfo, activateScroll }: ForwarderProps) {
  const texts = useTexts()
  const { constants } = useTheme()
  const { state, forward = false, delay = null } = settings

  function toggle(isOn: boolean) {
    Keyboard.dismiss()
    saveInfo({ ...settings, state: isOn })
    if (isOn) activateScroll?.()
  }
  return (
    <Section hasRows title={texts.SETTINGS_FORWARDER}>
      <ShadowBlock marginTop={14}>
        <OverFlowShadowView>
          <SwitchPane
            testID="forwarding"
            title={texts.ON}
            accessibilityLabel={texts.SETTINGS_FORWARDER}
            value={state}
            onValueChange={toggle}
          />
          {state && (
            <>
              <HorisontalLine />
              <StyledInfo topMargin={14} paddingBottom={14} paddingLeftRight={constants.containerPadding}>
                {explain(forward, delay)}
              </StyledInfo>
              <Choices title={texts.SETTINGS_FORWARDER_FORWARDER_STATE}>
                <ChoiceRow
                  testID="forward_only_mobile"
                  title={texts.SETTINGS_FORWARDER_OFF}
                  isChosen={forward}
                  onPress={() => !forward && saveInfo({ ...settings, forward: true, delay: null })}
                />
                <ChoiceRow
                  testID="forward_all"
                  title={texts.SETTINGS_FORWARDER_ON}
                  isChosen={!forward}
                  disableBottomLine
                  onPress={() => forward && saveInfo({ ...settings, forward: false })}
                />
              </Choices>
              {!forward && (
                <Choices title={texts.SETTINGS_FORWARDER_SELECTED_DELAY}>
                  {delays.map((option, index) => (
                    <ChoiceRow
                      key={option.text}
                      testID={`forward_delay_${option.delay ?? 'none'}`}
                      title={texts[option.text]}
                      isChosen={delay === option.delay}
                      disableBottomLine={index === delays.length - 1}
                      onPress={() => delay !== option.delay && saveInfo({ ...settings, delay: option.delay })}
                    />
                  ))}
                </Choices>
              )}
            </>
          )}
        </OverFlowShadowView>
      </ShadowBlock>
    </Section>
  )
}

function Choices({ title, children }: { title: string; children: React.ReactNode }) {
  const { constants } = useTheme()
  return (
    <>
      <HorisontalLine large />
      <UniversalH2 style={{ padding: constants.containerPadding }}>{title}</UniversalH2>
      {isIos && <HorisontalLine leftRightMargin />}
      {children}
    </>
  )
}

function explain(isOnlyMobile: boolean, delay: string | null) {
  if (isOnlyMobile) return formatPhrase('SETTINGS_FORWARDER_ONLY_MOBILE')
  return delay
    ? formatPhrase('SETTINGS_FORWARDER_EVERYWHERE', delay)
    : formatPhrase('SETTINGS_FORWARDER_EVERYWHERE_NOW')
}
