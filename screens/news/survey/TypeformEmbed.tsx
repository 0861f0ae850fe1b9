import { StyleSheet, View } from 'react-native'
import { WebPage } from '@/platform/webPage'
import type { WebPageProps } from '@/platform/webPage/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SpaceForMainHeader } from '@/ui/pages/Layout'
import { LeftBackButton } from '@/ui/pages/LeftBackButton'
import { MainHeader } from '@/ui/pages/MainHeader'
import { pageScript } from './pageScript'
import { getTypeformUrl, type TypeformOptions } from './typeformUrl'

interface TypeformEmbedProps extends TypeformOptions {
  onReady?: () => void
  onSubmit?: () => void
  onQuestionChanged?: () => void
  onClose?: () => void
  /** Whatever else the page inside is given. */
  webView?: Partial<WebPageProps>
}

/** A form of an outside service that fills the screen. */
export function TypeformEmbed({
  webView,
  onReady,
  onSubmit,
  onQuestionChanged,
  onClose,
  ...options
}: TypeformEmbedProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const listeners = new Map([
    ['form-ready', onReady],
    ['form-submit', onSubmit],
    ['form-screen-changed', onQuestionChanged],
    ['onClose', onClose],
  ])
  return (
    <View style={styles.screen}>
      <SpaceForMainHeader />
      <WebPage
        url={getTypeformUrl(options)}
        script={pageScript}
        onMessage={message => listeners.get(message)?.()}
        style={styles.form}
        {...webView}
      />
      <MainHeader withoutOpacity title={texts.SURVEY} leftIcon={<LeftBackButton />} />
    </View>
  )
}

const makeStyles = ({ colors }: Theme) =>
  StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.BACKGROUND }, form: { flex: 1 } })
