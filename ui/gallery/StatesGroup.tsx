import { StyleSheet, View } from 'react-native'
import { NothingFound } from '../lists/NothingFound'
import { FailureView } from '../pages/FailureView'
import { FutureSection } from '../pages/FutureSection'
import { NoContentScreen } from '../pages/NoContentScreen'
import { ShadowBlock } from '../surfaces/ShadowBlock'
import { LinkInText } from '../texts/LinkInText'
import { P } from '../texts/Typography'
import { Example, Examples } from './Example'

const HISTORY_TEXT = "Make or receive your first call and we'll start showing you information about calls."

export default function StatesGroup() {
  return (
    <Examples>
      <Example wide title="Notice with a button">
        <NoContentScreen
          icon={{ name: 'number', addition: 'delete' }}
          pageTitle="No numbers"
          mainText="Add a number on the website."
          additionalText={<LinkInText text="Open the website" link="https://example.com" testID="link" />}
          button={{ title: 'Add' }}
        />
      </Example>
      <Example wide title="Notice without an icon of its own">
        <NoContentScreen pageTitle="Loading error" mainText={HISTORY_TEXT} />
      </Example>
      <Example wide title="No internet">
        <FailureView failure="offline" />
      </Example>
      <Example wide title="No server">
        <FailureView failure="timeout" />
      </Example>
      <Example wide title="Refused">
        <FailureView failure="refused" />
      </Example>
      <Example wide title="Section in progress">
        <View style={styles.screen}>
          <FutureSection title="Schedule" text="Intervals are set in the web interface." />
        </View>
      </Example>
      <Example wide title="Nothing found">
        <NothingFound topPadding={-140} bottomPadding={20} />
        <NothingFound
          gray
          topPadding={-140}
          bottomPadding={20}
          icon={{ name: 'history_big' }}
          title="No calls"
          text="No calls were found for the selected period."
          button={{ text: 'Reset' }}
        />
      </Example>
      <Example wide title="Raised card">
        <ShadowBlock paddingBottom={20}>
          <P left={16} top={16} bottom={16}>
            A card
          </P>
        </ShadowBlock>
      </Example>
    </Examples>
  )
}

const styles = StyleSheet.create({ screen: { height: 500 } })
