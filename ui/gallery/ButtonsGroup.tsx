import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ButtonBLK } from '../buttons/ButtonBLK'
import { WhiteButton } from '../buttons/WhiteButton'
import { P } from '../texts/Typography'
import { Example, Examples } from './Example'

const LONG_TITLE = 'Save the changes and send the invitation once more'

export default function ButtonsGroup() {
  return (
    <Examples>
      <Example title="Primary: two quick taps count once">
        <Counter />
      </Example>
      <Example title="Primary: disabled, loading, low">
        <ButtonBLK title="Save" onPress={() => {}} disabled testID="disabled" />
        <ButtonBLK title="Save" onPress={() => {}} loading marginTop={10} testID="loading" />
        <ButtonBLK title="Apply" onPress={() => {}} height={44} marginTop={10} />
      </Example>
      <Example title="Primary: standard width, long title">
        <ButtonBLK title={LONG_TITLE} onPress={() => {}} isDefault />
      </Example>
      <Example wide title="Primary: pinned">
        <View style={styles.screen}>
          <ButtonBLK title="Save" onPress={() => {}} isDefault absolute style={styles.pinned} />
        </View>
      </Example>
      <Example title="Secondary">
        <WhiteButton text="Edit" />
        <WhiteButton text="Delete" selected marginTop={10} />
        <WhiteButton text="Edit" disabled marginTop={10} />
        <WhiteButton text="Edit" loading marginTop={10} />
        <WhiteButton text={LONG_TITLE} width={200} marginTop={10} />
      </Example>
    </Examples>
  )
}

function Counter() {
  const [count, setCount] = useState(0)
  return (
    <>
      <ButtonBLK title="Save" onPress={() => setCount(count + 1)} testID="save" />
      <P top={6}>Saved {count} times</P>
    </>
  )
}

const styles = StyleSheet.create({
  screen: { height: 110 },
  pinned: { left: 16 },
})
