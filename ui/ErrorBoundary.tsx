import { Component, type ErrorInfo, type ReactNode } from 'react'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { crashLog } from '@/core/analytics/crashLog'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

interface ErrorBoundaryProps {
  children: ReactNode
  /** Takes the place of what has failed; unless given, a plain page with a way to begin anew. */
  failed?: (retry: () => void) => ReactNode
}

/** Reports what fails inside of it, and keeps the rest of the app. React knows such a component only as a class. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  state = { hasFailed: false }

  static getDerivedStateFromError = () => ({ hasFailed: true })

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    crashLog(SceneRouter.currentScene, { MAIN_ERROR: String(error), ERROR_INFO: componentStack })
  }

  render() {
    const { children, failed = retry => <Failed onRetry={retry} /> } = this.props
    return this.state.hasFailed ? failed(() => this.setState({ hasFailed: false })) : children
  }
}

/** Made of nothing of ours: any control may be what has failed. */
function Failed({ onRetry }: { onRetry: () => void }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)

  return (
    <View role="alert" style={styles.page}>
      <Text style={styles.text}>{texts.WARNING_TEXT}</Text>
      <Pressable role="button" testID="begin-anew" onPress={onRetry} style={styles.button}>
        <Text style={styles.text}>{texts.NO_NETWORK_BTN}</Text>
      </Pressable>
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    page: {
      ...StyleSheet.absoluteFill,
      alignItems: 'center',
      justifyContent: 'center',
      gap: constants.contentPadding,
      padding: constants.containerPadding,
      backgroundColor: colors.BACKGROUND,
    },
    text: { ...constants.fontNormal, color: colors.TEXT, fontSize: constants.fonSize16, textAlign: 'center' },
    button: {
      padding: constants.containerPadding,
      borderWidth: 1,
      borderColor: colors.TEXT,
      borderRadius: constants.borderRadius,
    },
  })
