import { Pressable, StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from './IconBLK'
import type { Icon } from './icons'
import { RoundImage } from './RoundImage'
import { makeRowStyles } from './rowStyles'
import { SerialIcons } from './SerialIcons'
import type { UniversalRowProps } from './universalRowProps'

/** What stands before a row's texts. */
export function LeftSide({ leftIcon, leftImageUrl, leftText, isStatusOn, bookmark, ...row }: UniversalRowProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)

  return (
    <>
      {leftIcon && (
        <View style={rowStyles.leftSlot}>
          <View>
            {isStatusOn && <View style={styles.statusDot} />}
            <RowIcon icon={leftIcon} />
          </View>
        </View>
      )}
      {leftImageUrl && !leftIcon ? (
        <View style={[rowStyles.leftSlot, styles.picture]}>
          <RoundImage
            src={leftImageUrl}
            size={38}
            name={typeof leftText === 'string' ? leftText : undefined}
            indicator={row.indicator}
            extraData={row.extraData}
          />
        </View>
      ) : null}
      {bookmark && <IconBLK name="bookmark_selected" size={16} color={styles.bookmark.color} style={styles.bookmark} />}
    </>
  )
}

/** What stands behind a row's texts. */
export function RightSide({
  rightIcon,
  isTouchText,
  isNews,
  touchButton,
  rightContentTouch,
  ...row
}: UniversalRowProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const place = [rowStyles.rightSlot, isNews && styles.newsIcon, touchButton && styles.besideButton]

  return (
    <>
      {rightIcon && isTouchText && 'onPress' in rightIcon ? (
        <Pressable
          role="button"
          aria-label={rightIcon.accessibilityLabel}
          onPress={rightIcon.onPress}
          style={[place, styles.touchable]}
        >
          <RowIcon icon={rightIcon} />
        </Pressable>
      ) : (
        rightIcon && (
          <View style={place}>
            <RowIcon icon={rightIcon} />
          </View>
        )
      )}
      {touchButton && (
        <View style={[rowStyles.rightSlot, styles.touchable]}>
          <Pressable
            role="button"
            aria-label={touchButton.accessibilityLabel}
            onPress={touchButton.method}
            style={({ pressed }) => [styles.button, (pressed || row.selectedButton) && rowStyles.lit]}
          >
            <IconBLK size={30} {...touchButton} />
          </Pressable>
        </View>
      )}
      {rightContentTouch ? <View style={styles.contentTouch}>{rightContentTouch}</View> : null}
    </>
  )
}

export const RowIcon = ({ icon }: { icon: Icon | Icon[] }) =>
  Array.isArray(icon) ? <SerialIcons icons={icon} size={30} /> : <IconBLK size={30} {...icon} />

const makeStyles = ({ Bookmark, UniversalRow: theme }: Theme) =>
  StyleSheet.create({
    picture: isIos ? { top: 19 } : {},
    statusDot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 7,
      height: 7,
      borderRadius: 3.5,
      backgroundColor: theme.statusColor,
    },
    bookmark: { position: 'absolute', top: -3, left: 52, color: Bookmark.colorOn },

    newsIcon: isIos ? { top: '35%' } : { bottom: '10%' },
    besideButton: { marginRight: 35 },
    touchable: { pointerEvents: 'auto' },
    button: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
    contentTouch: { position: 'absolute', top: 10, right: 10, width: '30%', height: 30 },
  })
