import { StyleSheet, Text } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { P } from '@/ui/texts/Typography'

/** What callers hear of their place in the queue; the box stands for the number that is theirs. */
export function QueueSample() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  return (
    <P testID="queue_sample">
      {texts.GROUP_MESSAGE_TEXT_QUEUE_1}{' '}
      <Text style={styles.box}>{`\u00a0${texts.GROUP_MESSAGE_TEXT_QUEUE_2}\u00a0`}</Text>{' '}
      {texts.GROUP_MESSAGE_TEXT_QUEUE_3}
    </P>
  )
}

const makeStyles = ({ colors }: Theme) =>
  StyleSheet.create({
    box: { borderWidth: 1, borderRadius: 4, borderColor: colors.MIST15, backgroundColor: colors.MIST10 },
  })
