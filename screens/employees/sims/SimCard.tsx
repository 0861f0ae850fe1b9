import { useState } from 'react'
import { View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { report } from '@/core/analytics/report'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { getSim, type SimOwner } from '@/core/requests/sims'
import { SceneRouter } from '@/core/router'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { linkedIcon, type Icon } from '@/ui/icons/icons'
import { ViewCard } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { P, StyledInfo } from '@/ui/texts/Typography'
import { showSims } from './simChanges'
import { modeOf, type SimMode } from './simMode'
import { useSimCheck } from './useSimCheck'
import { useSwitchOff } from './useSwitchOff'

export interface SimCardProps {
  /** Digits of the card's number, and the number as people read it. */
  phone: string
  title: string
  /** The number that leads to the card. */
  abc?: string
}

interface ModeLook {
  icon: Icon
  title: TextKey
  text: TextKey
  /** What the reports call it. */
  place: string
}

const looks: Record<SimMode, ModeLook> = {
  employee: {
    icon: { name: 'sim_card' },
    title: 'SETTINGS_SIM_CARD_ACCOUNT',
    text: 'SETTINGS_SIM_ACCOUNT',
    place: 'employee',
  },
  company: {
    icon: { name: 'public_number' },
    title: 'SETTINGS_SIM_CARD_COMPANY',
    text: 'SETTINGS_SIM_COMPANY',
    place: 'company',
  },
  off: {
    icon: { name: 'sim_card_off', color: 'ERROR' },
    title: 'SETTINGS_NO_SIM_CARD',
    text: 'SETTINGS_SIM_CARD_OFF',
    place: 'turn_on',
  },
}

/** Whom one SIM card serves, and the ways to change that. */
export function SimCard({ phone, title, abc }: SimCardProps) {
  const answer = useAnswer(getSim())
  const cards = answer.data?.sims

  useOpened('Settings SimCard', ampEvents.SETTINGS_SIM)

  // One that is listed no longer counts as switched off; whatever is done with it finds out.
  const card = cards?.find(({ tn }) => tn === phone) ?? { t: '', rn: '' }
  return (
    <Page
      hasTabBar
      title={title}
      header={{ subtitle: cards && [{ text: abc, icon: linkedIcon }] }}
      back={{ cancelLog: () => analyticsEvent('back', 'screen', 'SimCard') }}
      onBack={showSims}
      loaded={{ ...answer, data: cards }}
      log={{ tag: 'SimCard', step: 'SimCard getSim' }}
    >
      <Mode mode={modeOf(card.t)} holder={replaceSpacesWithOne(card.rn)} />
      <Actions owner={card.t} card={{ phone, title, abc }} />
    </Page>
  )
}

function Mode({ mode, holder }: { mode: SimMode; holder: string }) {
  const texts = useTexts()
  const { constants } = useTheme()
  const { icon, title, text, place } = looks[mode]
  const reportPress = (pressed: string) => () => analyticsEvent('click_sim', 'place', pressed)
  return (
    <>
      <UniversalRow
        testID="sim_mode"
        leftIcon={{ size: 30, ...icon }}
        leftText={texts[title]}
        leftSmallText={texts.SETTINGS_SIM_CARD_MODE}
        analyticsEvent={reportPress(place)}
      />
      {mode === 'employee' && (
        <UniversalRow
          testID="sim_holder"
          leftIcon={{ name: 'manager', size: 30 }}
          leftText={holder}
          leftSmallText={texts.ACCOUNT}
          analyticsEvent={reportPress('name')}
        />
      )}
      {mode === 'off' ? (
        <ViewCard leftRightMargin marginTop={constants.contentPadding}>
          <P>{texts[text]}</P>
        </ViewCard>
      ) : (
        <View style={{ paddingHorizontal: constants.containerPadding }}>
          <StyledInfo>{texts[text]}</StyledInfo>
        </View>
      )}
    </>
  )
}

function Actions({ owner, card }: { owner: SimOwner | undefined; card: SimCardProps }) {
  const texts = useTexts()
  const { constants } = useTheme()
  const checkSim = useSimCheck()
  const switchOff = useSwitchOff(card.phone, owner)
  const [isAsking, setAsking] = useState(false)

  /** Somebody else may have taken the card out of the company meanwhile. */
  const afterCheck = (action: () => void) => async () => {
    if (await checkSim(card.phone)) action()
  }
  const switchOn = afterCheck(() => {
    report('click_on_sim', ampEvents.SETTINGS_SIM_ON)
    SceneRouter.open('simCardEdit', { ...card, onSim: true })
  })
  const askToSwitchOff = afterCheck(() => {
    report('click_off_sim', ampEvents.SETTINGS_SIM_OFF)
    setAsking(true)
    void switchOff().finally(() => setAsking(false))
  })

  return (
    <View style={{ gap: constants.contentPaddingSmall, padding: constants.containerPadding }}>
      {modeOf(owner) === 'off' ? (
        <WhiteButton text={texts.SETTINGS_SIM_ON} testID="sim_on" onPress={switchOn} />
      ) : (
        <>
          <WhiteButton
            text={texts.SETTINGS_SIM_EDIT}
            testID="sim_edit"
            onPress={afterCheck(() => SceneRouter.open('simCardEdit', card))}
          />
          <WhiteButton text={texts.SETTINGS_SIM_OFF} selected={isAsking} testID="sim_off" onPress={askToSwitchOff} />
        </>
      )}
    </View>
  )
}
