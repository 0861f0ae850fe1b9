import { StyleSheet, View } from 'react-native'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { IconBLK } from '@/ui/icons/IconBLK'
import { H1, PCenter } from '@/ui/texts/Typography'

/** A card that asks for the user's opinion of the app. */
export function SurveyInvitation() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const scene = useScene()

  function open() {
    scene.close()
    SceneRouter.open('survey')
  }
  return (
    <View style={styles.card}>
      <IconBLK name="big_help" size={90} color="TEXT" />
      <H1 style={styles.title}>{texts.SURVEY_TITLE}</H1>
      <PCenter>{texts.SURVEY_TEXT}</PCenter>
      <WhiteButton marginTop={15} text={texts.SURVEY_BUTTON} testID="open_survey" onPress={open} />
    </View>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    card: { alignItems: 'center', padding: constants.containerPadding },
    title: { marginVertical: constants.contentPadding, textAlign: 'center' },
  })
