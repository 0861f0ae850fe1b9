/*
 * Draws the settings tab as a scrolling list of sections, whose rows are built by plain functions
 * from the store, the role and the counts. Counts come from useDomainCounters, which also decides
 * whether the offline page takes the whole screen's place. A retry there goes back to the same
 * hook. The log-out button and the survey card are small components of their own, so each reads
 * just what it needs.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { userRole } from '@/core/access/access'
import { DISPLAY_SURVEY } from '@/core/config/constants'
import { SceneRouter, type SceneProps } from '@/core/router'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { storage } from '@/platform/storage'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { FailureView } from '@/ui/pages/FailureView'
import { NavButton } from '@/ui/pages/NavButton'
import { PickerContent } from '@/ui/pages/PickerContent'
import { RefreshScrollView } from '@/ui/pages/ScrollViews'
import { TabHeading } from '@/ui/pages/TabHeading'
import { useHeaderPadding } from '@/ui/useScreenSize'
import { aboutRows } from './aboutRows'
import { askToLogOut } from './askToLogOut'
import { NewsRow } from './NewsRow'
import { companyRows, personalRows } from './settingsRows'
import { SettingsSection } from './SettingsSection'
import { useDomainCounters } from './useDomainCounters'
import { VersionLine } from './VersionLine'

/** The way to every setting that the user's role allows. */
export function Settings({ sceneAction }: SceneProps['settings']) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const paddingTop = useHeaderPadding()
  const settings = useAppSelector(state => state.settings)
  const partnerInfo = useAppSelector(state => state.login.partnerInfo)
  // userRole is passed uncalled, so React runs it once on mount and the role stays the same for as
  // long as the screen is mounted.
  const [role] = useState(userRole)
  // A new value of sceneAction makes the hook count anew, even though the screen itself stays
  // mounted.
  const { counts, isOffline, reload } = useDomainCounters(sceneAction)

  // Stays below all the hooks, since React needs the same hooks in the same order on every render.
  if (isOffline) return <FailureView failure="offline" request="domaininfo" onRetry={reload} />

  return (
    <View style={[styles.screen, { paddingTop }]}>
      <RefreshScrollView testID="settings" progressViewOffset={0}>
        <TabHeading title={texts.SETTINGS} rightIcon={<LogOutButton />} />
        <NewsRow />
        <SettingsSection title={texts.SETTINGS_PERSONAL} rows={personalRows(settings, texts)} />
        <SettingsSection title={texts.SETTINGS_PBX} rows={companyRows(role, settings.partner, counts, texts)} />
        {role === 'a' && DISPLAY_SURVEY && <SurveyCard />}
        <SettingsSection title={texts.SETTINGS_ABOUT_APP} rows={aboutRows(settings.partner, partnerInfo, texts)} />
        <VersionLine />
      </RefreshScrollView>
    </View>
  )
}

/**
 * The session may be null here; askToLogOut then signs out on the device alone.
 */
function LogOutButton() {
  const texts = useTexts()
  const dispatch = useAppDispatch()
  const session = useAppSelector(state => state.login.ws)

  return (
    <NavButton
      right
      icon={{ name: 'log_out' }}
      accessibilityLabel={texts.EXIT}
      testID="log_out"
      onPress={() => void askToLogOut(session, dispatch)}
    />
  )
}

function SurveyCard() {
  const texts = useTexts()
  // Remembering is not awaited, so the survey opens without waiting for the storage.
  function open() {
    void storage.remember('SURVEY_CARD', 'open')
    SceneRouter.open('survey')
  }

  return (
    <PickerContent
      title={texts.SURVEY_TITLE}
      text={texts.SURVEY_TEXT}
      asyncStorageKey="SURVEY_CARD_STATUS"
      button={{ text: texts.SURVEY_BUTTON, onPress: open }}
    />
  )
}

/**
 * Kept at module level, so that useStyles gets the same function on every render.
 */
const makeStyles = ({ colors }: Theme) => StyleSheet.create({ screen: { flex: 1, backgroundColor: colors.BACKGROUND } })
