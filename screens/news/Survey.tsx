import { StyleSheet, View } from 'react-native'
import { settings } from '@/core/config/settings'
import { useAppSelector } from '@/core/store/store'
import { WebPage } from '@/platform/webPage'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SpaceForMainHeader } from '@/ui/Layout'
import { LeftBackButton } from '@/ui/LeftBackButton'
import { MainHeader } from '@/ui/MainHeader'

/** The address of a form, with fields that travel along unseen. */
export const getTypeformUrl = (url: string, hidden: Record<string, string>) =>
  encodeURI(
    `${url}#${Object.entries(hidden)
      .map(field => field.join('='))
      .join('&')}`,
  )

/** A form of an outside service, where the user says what he thinks of the app. */
export function Survey() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const account = useAppSelector(state => state.auth.account)
  return (
    <View style={styles.screen}>
      <SpaceForMainHeader />
      <WebPage url={getTypeformUrl(settings.surveyUrl, { login: account ?? '' })} style={styles.form} />
      <MainHeader withoutOpacity title={texts.SURVEY} leftIcon={<LeftBackButton />} />
    </View>
  )
}

const makeStyles = ({ colors }: Theme) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.BACKGROUND }, form: { flex: 1 } })
