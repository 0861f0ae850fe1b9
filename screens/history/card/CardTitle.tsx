import { StyleSheet, Text, View } from 'react-native'
import { featureConfig } from '@/core/access/featureConfig'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'
import type { Icon } from '@/ui/icons/icons'
import { TouchableIcon } from '@/ui/icons/TouchableIcon'
import { PopupTitle } from '@/ui/texts/PopupTitle'
import type { CallInfo } from '../types'
import { menuGeneration } from './callMenu'
import { getCallTitle } from './callRecording'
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
  const { colors } = useTheme()
  const styles = useStyles(makeStyles)
  const tracker = callTrackers[calltrack]
  return (
    <View style={styles.chips}>
      {emotion && <Chip text={texts.EMOTION} icon="emotional_small" backgroundColor={colors.ADDITIONAL_EMOTIONAL} />}
      {!!grade && featureConfig.grade && (
        <Chip text={`${texts.HISTORY_GRADE}: ${grade}/5`} icon="grade" backgroundColor={colors.ADDITIONAL_GRADE} />
      )}
      {tracker && <Chip text={texts[tracker]} />}
    </View>
  )
}

interface ChipProps {
  text: string
  icon?: Icon['name']
  /** Without it the chip is grey. */
  backgroundColor?: string
}

/** The bright colours are the same in the dark, and so are the words on them. */
function Chip({ text, icon, backgroundColor }: ChipProps) {
  const { colors } = useTheme()
  const styles = useStyles(makeStyles)
  const color = backgroundColor ? colors.RGB_BLACK : colors.TEXT
  return (
    <View style={[styles.chip, backgroundColor !== undefined && { backgroundColor }]}>
      {icon && <IconBLK name={icon} size={{ width: 12, height: 16 }} color={color} />}
      <Text style={[styles.chipText, { color }]}>{text}</Text>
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
    chipText: { ...constants.fontNormal, fontSize: constants.fonSize12, lineHeight: 16 },
  })
