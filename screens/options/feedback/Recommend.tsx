import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { userRightsKeyFullKey } from '@/core/access/roles'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useUnsaved } from '@/core/form/unsaved'
import { tell } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { store, useAppSelector } from '@/core/store/store'
import { askForReview } from '@/platform/review'
import { useTexts } from '@/texts/useTexts'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { MultilineInput } from '@/ui/fields/MultilineInput'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { PCenter } from '@/ui/texts/Typography'
import { UniversalH2 } from '@/ui/texts/UniversalH2'
import { useScreenSize } from '@/ui/useScreenSize'
import { LONGEST_MESSAGE } from './longestMessage'
import { Stars } from './Stars'
import { useFeedback } from './useFeedback'

const FIRST_RATING = 4
/** From here on the store may be asked for a review. */
const GOOD = 4

/** How the user likes the app, and why. */
export function Recommend() {
  const texts = useTexts()
  const scene = useScene()
  const { isSmallScreen } = useScreenSize()
  const role = useAppSelector(state => state.login.role)
  const [rating, rate] = useState(FIRST_RATING)
  const [message, setMessage] = useState('')
  useUnsaved(message !== '')
  const send = useFeedback({
    onSend: () => store.getState().network.isConnected && analyticsEvent('recom_submit', 'star', rating),
    onRefused: () => analyticsEvent('recom_error'),
  })

  useOpened('screen_Recommend', ampEvents.SETTINGS_RECOMMEND)

  async function submit() {
    const roleName = role && role !== 'h' ? userRightsKeyFullKey[role] : undefined
    if (!(await send({ rating, message, role: roleName }))) return
    analyticsEvent('recom_thanks')
    scene.close()
    analyticsEvent('recom_thanks') // the popup counts by the same name
    await tell({
      icon: { name: 'success' },
      title: texts.SETTINGS_RECOMMEND_LOW_MODAL_TITLE,
      text: texts.SETTINGS_RECOMMEND_LOW_MODAL_TEXT,
    })
    if (rating >= GOOD) await askForReview()
  }

  return (
    <Page
      isForm
      title={isSmallScreen ? texts.SETTINGS_RECOMMEND_TITLE_SHORT : texts.SETTINGS_RECOMMEND_TITLE}
      back={{ title: texts.CANCEL }}
    >
      <StyledPadding paddingTop={20}>
        <PCenter>{texts.SETTINGS_RECOMMEND_RATE}</PCenter>
        <View style={!isSmallScreen && styles.narrower}>
          <Stars rating={rating} onRate={rate} />
        </View>
        <UniversalH2 style={styles.heading}>{texts.SETTINGS_RECOMMEND_MESSAGE}</UniversalH2>
        <MultilineInput
          withoutRightIcon
          disableMaxHeight
          testID="recommend_message"
          placeholder={texts.SETTINGS_RECOMMEND_MESSAGE_PLACEHOLDER}
          accessibilityLabel={texts.SETTINGS_RECOMMEND_MESSAGE}
          maxLength={LONGEST_MESSAGE}
          value={message}
          onChangeText={setMessage}
        />
        <ButtonBLK
          isDefault
          testID="send_recommendation"
          title={texts.SETTINGS_RECOMMEND_SEND}
          disabled={!message.trim()}
          style={styles.button}
          onPress={() => void submit()}
        />
      </StyledPadding>
    </Page>
  )
}

const styles = StyleSheet.create({
  narrower: { marginHorizontal: 30 },
  heading: { marginTop: 20 },
  button: { alignSelf: 'center', marginVertical: 20 },
})
