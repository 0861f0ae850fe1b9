/*
 * Fills a screen with a grey header, a back button and a notice that scrolls if it is too long.
 * The caller names the section and may give a text of its own; the notice's heading and icon are
 * the same for each section.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import { SpaceForMainHeader } from './Layout'
import { LeftBackButton } from './LeftBackButton'
import { MainHeader } from './MainHeader'
import { NoContentScreen } from './NoContentScreen'

interface FutureSectionProps {
  title: string
  text?: string
  withoutBottomText?: boolean
}

/** The whole screen of a section that the app leaves to the web interface. */
export const FutureSection = memo(function FutureSection({ title, text, withoutBottomText }: FutureSectionProps) {
  const texts = useTexts()
  // Shown once at most: as the main text when `text` is missing or empty, otherwise below it,
  // unless `withoutBottomText` drops it.
  const hint = texts.ADDITIONAL_NEXT_VERSION_DESCRIPTION

  return (
    <View style={styles.screen}>
      <MainHeader gray title={title} leftIcon={<LeftBackButton />} />
      <SpaceForMainHeader gray />
      <NoContentScreen
        withScrollView
        icon={{ name: 'future_release' }}
        pageTitle={texts.ADDITIONAL_NEXT_VERSION_TITLE}
        mainText={text || hint}
        additionalText={text && !withoutBottomText ? hint : undefined}
      />
    </View>
  )
})

const styles = StyleSheet.create({ screen: { flex: 1 } })
