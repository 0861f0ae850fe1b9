/*
 * Lays out a header, scrollable content and an optional button at the bottom. The button sits
 * inside the keyboard-avoiding view but outside the scroll view, so it stays in place while the
 * content moves. Its own props are spread last and can override isDefault and isHideTabBar;
 * passing false leaves out the button together with its padding.
 */
import type { ComponentProps } from 'react'
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK, type ButtonBLKProps } from '@/ui/ButtonBLK'
import { MainHeader, type MainHeaderProps } from '@/ui/MainHeader'
import { MainHeaderWrapper } from '@/ui/MainHeaderWrapper'

interface FilterScreenProps {
  header: MainHeaderProps
  /** A list, or an animated scroll view. */
  children: ComponentProps<typeof MainHeaderWrapper>['scrollView']
  /** Stays below the content, and above the keyboard. */
  button?: ButtonBLKProps | false
}

/** What all screens of the filter have in common. */
export function FilterScreen({ header, children, button }: FilterScreenProps) {
  const styles = useStyles(makeStyles)
  return (
    <KeyboardAvoidingView behavior="padding" style={styles.screen}>
      <MainHeaderWrapper enableMainHeaderSpace mainHeader={<MainHeader {...header} />} scrollView={children} />
      {button && (
        <View style={styles.button}>
          <ButtonBLK isDefault isHideTabBar {...button} />
        </View>
      )}
    </KeyboardAvoidingView>
  )
}

/**
 * The screen style needs flex: 1 so that the avoiding view fills the height it is given.
 */
const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    button: { alignItems: 'center', paddingTop: constants.contentPaddingSmall },
  })
