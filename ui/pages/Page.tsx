import type { ComponentProps, ReactElement, ReactNode, Ref } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import type { Failure } from '@/core/exchange/types'
import { useFailedLoad, type LoadNames } from '@/core/loading/useFailedLoad'
import { useBack } from '@/core/router/scene'
import { isAndroid } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK, type ButtonBLKProps } from '../buttons/ButtonBLK'
import { useKeyboardShown } from '../useKeyboardShown'
import { FailureView } from './FailureView'
import { KeyboardScrollWrapper, type KeyboardScrollHandle } from './KeyboardScrollWrapper'
import { LeftBackButton } from './LeftBackButton'
import { LoadingWait } from './LoadingWait'
import { MainHeader, type MainHeaderProps } from './MainHeader'
import { MainHeaderWrapper } from './MainHeaderWrapper'
import { PullToRefresh } from './PullToRefresh'
import { ScrollViewWrapper } from './ScrollViews'

type ScrollView = ComponentProps<typeof MainHeaderWrapper>['scrollView']

interface PageProps {
  title?: string
  /** The button at the left of the header, an arrow unless told otherwise; false leaves it out. */
  back?: ComponentProps<typeof LeftBackButton> | false
  /** Takes the place of going back, for the header's button and the device's own way back alike. */
  onBack?: () => void
  /** The button at the right of the header. */
  right?: ReactNode
  header?: Omit<MainHeaderProps, 'title' | 'leftIcon' | 'rightIcon'>
  /** Anything with an answer to wait for: `useAnswer`, `useLoad`, `useSnapshot`. Its content is drawn once there is data. */
  loaded?: { data?: unknown; failure?: Failure; request?: string; isLoading: boolean; reload: () => unknown }
  /** What crash reports call the page and its load; the scene and the command unless given. */
  log?: LoadNames
  /** Stands in the place of the content while it loads. */
  placeholder?: ReactElement
  /** What scrolls under the header … */
  children?: ReactNode
  /** … or a list, which scrolls by itself. */
  list?: ScrollView
  /** The content has text fields: the one in use stays above the keyboard. */
  isForm?: boolean
  formRef?: Ref<KeyboardScrollHandle>
  refreshing?: boolean
  onRefresh?: () => void
  /** Stays at the foot of the page; Android's keyboard hides it. While it is busy nothing above it can be changed. */
  button?: ButtonBLKProps | false
  /** The scene shows the tab bar. */
  hasTabBar?: boolean
  testID?: string
}

/** The frame of a screen: its header, its content or why there is none, and the button that all of it leads to. */
export function Page(props: PageProps) {
  const { title, back, onBack, right, header, button, hasTabBar, isForm, testID } = props
  const styles = useStyles(makeStyles)
  const isKeyboardShown = useKeyboardShown()
  useFailedLoad(props.loaded, props.log)
  const Frame = isForm ? View : KeyboardAvoidingView // a form makes room itself

  useBack(() => {
    onBack?.()
    return !!onBack
  })

  const leftIcon = back !== false && <LeftBackButton {...back} {...(onBack && { onPress: onBack })} />
  return (
    <Frame behavior="padding" testID={testID} style={styles.page}>
      <MainHeaderWrapper
        enableMainHeaderSpace
        mainHeader={<MainHeader {...header} title={title} leftIcon={leftIcon} rightIcon={right} />}
        scrollView={findContent(props)}
      />
      {button && !(isAndroid && isKeyboardShown) && (
        <View style={styles.button}>
          <ButtonBLK isDefault isHideTabBar={!hasTabBar} {...button} />
        </View>
      )}
    </Frame>
  )
}

function findContent(props: PageProps): ScrollView {
  const {
    loaded,
    placeholder = <LoadingWait />,
    children,
    list,
    isForm,
    formRef,
    refreshing,
    onRefresh,
    button,
  } = props
  const hasData = !loaded || loaded.data !== undefined

  if (!hasData && loaded.isLoading) return <ScrollViewWrapper>{placeholder}</ScrollViewWrapper>
  if (!hasData) {
    const reason = loaded.failure?.reason ?? 'refused' // an answer without what was asked for
    return (
      <ScrollViewWrapper>
        <FailureView isInList failure={reason} request={loaded.request} onRetry={() => void loaded.reload()} />
      </ScrollViewWrapper>
    )
  }
  if (list) return list
  const state = button && button.loading ? busy : undefined
  if (isForm) {
    return (
      <KeyboardScrollWrapper noRight withOpacityNav ref={formRef} content={children} contentContainerStyle={state} />
    )
  }

  const control = onRefresh && <PullToRefresh refreshing={refreshing ?? false} onRefresh={onRefresh} />
  return (
    <ScrollViewWrapper refreshControl={control} contentContainerStyle={state}>
      {children}
    </ScrollViewWrapper>
  )
}

const busy = { pointerEvents: 'none' } as const

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.BACKGROUND },
    button: { alignItems: 'center', paddingTop: constants.contentPaddingSmall },
  })
