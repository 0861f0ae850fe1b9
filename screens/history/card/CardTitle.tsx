import { StyleSheet, Text, View } from 'react-native'
import { featureConfig } from '@/core/access/featureConfig'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/IconBLK'
import type { Icon } from '@/ui/icons'
import { PopupTitle } from '@/ui/PopupTitle'
import { getCallTitle } from '@/ui/popups/callRecording'
import { TouchableIcon } from '@/ui/TouchableIcon'
import type { CallInfo } from '../types'
import { menuGeneration } from './callMenu'
import { callTrackers } from './callWords'
import { toggleFavorite, useFavoriteIds } from './favorites'

/** What kind of call it was, its bookmark and its menu. */
export function CardTitle({ call }: { call: CallInfo }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const title = getCallTitle(call)

  function openMenu() {
    analyticsEvent(call.isInternal ? 'menu_int_history_card' : 'card_menu')
    amplitudeEvent(call.isInternal ? ampEvents.HISTORY_CARD_INT_MENU : ampEvents.HISTORY_CARD_MENU)
    SceneRouter.open('popupLeftIcon', { data: menuGeneration(call, 'card') })
  }

  return (
    <PopupTitle
      leftIcon={call.callTypeIcon}
      bottomContent={<Chips call={call} />}
      rightIcon={
        <View style={styles.buttons}>
          {!call.isInternal && <Bookmark call={call} />}
          {!call.isAnonymous && (
            <TouchableIcon name="more" accessibilityLabel={texts.IVR_MENU} testID="card_menu" onPress={openMenu} />
          )}
        </View>
      }
      analyticsEvent={() => analyticsEvent('click_history_card', 'place', 'header')}
    >
      {title && texts[title]}
    </PopupTitle>
  )
}

function Bookmark({ call }: { call: CallInfo }) {
  const texts = useTexts()
  const theme = useTheme()
  const isMarked = useFavoriteIds().has(call.uid)
  return (
    <TouchableIcon
      name={isMarked ? 'bookmark_selected' : 'bookmark_unselected'}
      color={isMarked ? theme.Bookmark.colorOn : undefined}
      accessibilityLabel={texts.FAVORITE_CALLS}
      isOn={isMarked}
      testID="card_bookmark"
      onPress={() => void toggleFavorite(call.rawData)}
    />
  )
}

function Chips({ call: { emotion, grade, calltrack = '' } }: { call: CallInfo }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const tracker = callTrackers[calltrack]
  return (
    <View style={styles.chips}>
      {emotion && <Chip text={texts.EMOTION} icon="emotional_small" style={styles.emotional} />}
      {!!grade && featureConfig.grade && (
        <Chip text={`${texts.HISTORY_GRADE}: ${grade}/5`} icon="grade" style={styles.grade} />
      )}
      {tracker && <Chip text={texts[tracker]} />}
    </View>
  )
}

function Chip({ text, icon, style }: { text: string; icon?: Icon['name']; style?: object }) {
  const styles = useStyles(makeStyles)
  return (
    <View style={[styles.chip, style]}>
      {icon && <IconBLK name={icon} size={{ width: 12, height: 16 }} color="TEXT" />}
      <Text style={styles.chipText}>{text}</Text>
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    buttons: { flexDirection: 'row' },
    chips: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
    chip: {
      flexDirection: 'row',
      gap: 4,
      marginTop: 11,
      paddingVertical: 2,
      paddingHorizontal: 6,
      borderRadius: 2,
      backgroundColor: colors.MIST10,
    },
    emotional: { backgroundColor: colors.ADDITIONAL_EMOTIONAL },
    grade: { backgroundColor: colors.ADDITIONAL_GRADE },
    chipText: { ...constants.fontNormal, color: colors.TEXT, fontSize: constants.fonSize12, lineHeight: 16 },
  })
