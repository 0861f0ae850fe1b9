import { StyleSheet, View } from 'react-native'
import { RoundImage } from '../icons/RoundImage'
import { GrayBoxIcon, GrayBoxImage } from '../surfaces/GrayBox'
import { P } from '../texts/Typography'
import { Example, Examples } from './Example'

const PICTURE =
  'data:image/svg+xml,<svg xmlns="http://www.w3.org/2000/svg" width="40" height="40"><rect width="40" height="40" fill="teal"/></svg>'

export default function ImagesGroup() {
  return (
    <Examples>
      <Example title="Avatars: a picture, letters, no letter, a picture that fails">
        <View style={styles.row}>
          <RoundImage src={PICTURE} name="Anna" size={38} indicator="active" />
          <RoundImage src="" name="Anna" size={38} indicator="disabled" />
          <RoundImage src="" name="Юлия" size={38} />
          <RoundImage src="" name="" size={38} />
          <RoundImage src="data:image/png;base64,AAAA" name="Boris" size={38} />
        </View>
      </Example>
      <Example title="In the editor">
        <RoundImage src="" name="Anna" size={120} indicator="active" isBigIndicator />
      </Example>
      <Example wide title="A feature that is not available">
        <GrayBoxIcon icon={{ name: 'integration' }}>
          <P>Connect a CRM to see the names of your clients.</P>
          <GrayBoxImage sourceName="crms" originalWidth={867} originalHeight={216} resizeMode="contain" />
        </GrayBoxIcon>
        <GrayBoxIcon icon={{ name: 'department' }}>
          <P>Departments bring employees together.</P>
          <GrayBoxImage
            sourceName="groups-not-avaliable"
            originalWidth={1088}
            originalHeight={1240}
            resizeMode="contain"
          />
        </GrayBoxIcon>
        <GrayBoxIcon icon={{ name: 'statistics' }}>
          <P>Statistics show how your company handles calls.</P>
          <GrayBoxImage
            sourceName="statistic-not-avialiable"
            originalWidth={822}
            originalHeight={630}
            resizeMode="contain"
          />
        </GrayBoxIcon>
      </Example>
    </Examples>
  )
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 } })
