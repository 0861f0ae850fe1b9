import { StyleSheet, Text, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { SceneProps } from '@/core/router'
import { openWebInterface } from '@/core/utils/openWebInterface'
import { isIos } from '@/platform/look'
import { limitText } from '@/platform/styles'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { Picture } from '@/ui/pictures/Picture'
import { useScreenSize } from '@/ui/useScreenSize'
import { quiz, QUIZ_BOX } from './pictures/quiz'
import { StoryPlayer } from './story/StoryPlayer'

/** Keeps words together that a line must not end between. */
export const replaceNbsp = (value: unknown) => String(value).replaceAll('{nbsp}', '\u00a0')

/** Russian in every language, like the page that it leads to. */
const title = replaceNbsp('Как прошел ваш год с{nbsp}АТС?')
const text = replaceNbsp('Сыграйте и{nbsp}узнайте!')
const note = replaceNbsp('Данные рассчитаны по{nbsp}состоянию на{nbsp}30{nbsp}ноября{nbsp}2022{nbsp}года')

/** Invites to the game with the company's year. */
export function NyStatisticAnnounce({ url, onClose }: SceneProps['nyStatisticAnnounce']) {
  function close() {
    amplitudeEvent(ampEvents.NY_2022_STATISTICS_POPUP_CLOSE)
    onClose?.()
  }
  return <StoryPlayer name={title} onSlideClose={close} content={[<Invitation key="slide" url={url} />]} />
}

/** A slide can't scroll: bigger texts would run behind its button. */
const fits = limitText(1.3)

function Invitation({ url }: { url: string }) {
  const styles = useStyles(makeStyles)
  const { bottomInset } = useScreenSize()

  function play() {
    amplitudeEvent(ampEvents.NY_2022_STATISTICS_POPUP_BUTTON)
    openWebInterface(url)
  }
  return (
    <View style={styles.slide}>
      <View style={styles.picture}>
        <Picture parts={quiz} box={QUIZ_BOX} />
      </View>
      <View style={[styles.words, isIos && bottomInset > 0 && styles.wordsOverNotch]}>
        <Text role="heading" {...fits} style={styles.title}>
          {title}
        </Text>
        <Text {...fits} style={styles.text}>
          {text}
        </Text>
        <Text {...fits} style={styles.note}>
          {note}
        </Text>
      </View>
      <View style={styles.button}>
        <ButtonBLK absolute isDefault isHideTabBar title="Играть" testID="play" onPress={play} />
      </View>
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    slide: { flex: 1 },
    picture: { flex: 1, marginTop: 90 },
    words: { paddingBottom: 126, paddingHorizontal: constants.containerPadding },
    wordsOverNotch: { paddingBottom: 141 },
    title: {
      ...constants.fontHeavy,
      marginBottom: 8,
      color: colors.TEXT,
      fontSize: constants.fonSize34,
      lineHeight: 41,
    },
    text: {
      ...constants.fontNormal,
      marginBottom: 8,
      color: colors.TEXT,
      fontSize: constants.fonSize16,
      lineHeight: 22,
    },
    note: { ...constants.fontNormal, color: '#9b9b9b', fontSize: constants.fonSize12, lineHeight: 16 },
    button: { position: 'absolute', left: 0, right: 0, bottom: 0, alignItems: 'center' },
  })
