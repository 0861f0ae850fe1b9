import { StyleSheet, Text, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { BottomView } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { withKeys } from '@/ui/texts/withKeys'

/** How to record a greeting that callers understand. */
export function RecordRecommendation() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const tips = [
    texts.RECORD_RECOMENDATION_LIST_1,
    texts.RECORD_RECOMENDATION_LIST_2,
    texts.RECORD_RECOMENDATION_LIST_3,
    texts.RECORD_RECOMENDATION_LIST_4,
  ]
  return (
    <Page title={texts.RECORD_RECOMENDATION} testID="record_advice">
      <View style={styles.boxes}>
        <View role="list" style={styles.box}>
          {tips.map(tip => (
            <View key={tip} role="listitem" style={styles.tip}>
              <Text style={styles.text}>•</Text>
              <Text style={[styles.text, styles.tipText]}>{tip}</Text>
            </View>
          ))}
        </View>
        <View style={styles.box}>
          <Text style={styles.text} {...withKeys(texts.RECORD_RECOMENDATION_TEXT.replace('sharp', '#'), 30)} />
        </View>
      </View>
      <BottomView bottom={40} />
    </Page>
  )
}

const makeStyles = ({
  constants,
  RecordRecommendation: {
    box,
    text: { fontStyle, ...text },
  },
}: Theme) =>
  StyleSheet.create({
    boxes: { gap: constants.contentPadding, padding: constants.containerPadding },
    box: { gap: 10, padding: box.padding, borderRadius: box.radius, backgroundColor: box.backgroundColor },
    tip: { flexDirection: 'row', gap: 8 },
    tipText: { flex: 1, minWidth: 0 }, // a long word breaks
    text: { ...fontStyle, ...text },
  })
