import { Pressable, StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from './IconBLK'
import { RoundImage } from './RoundImage'
import { RowIcon, SlotIcon } from './RowIcon'
import { makeRowStyles } from './rowStyles'
import type { UniversalRowProps } from './universalRowProps'

const PICTURE_SIZE = 38

/** What stands before a row's texts. */
export function LeftSide({
  leftIcon,
  leftImageUrl,
  leftText,
  isStatusOn,
  disableWhiteSpace,
  ...row
}: UniversalRowProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const edge = disableWhiteSpace && rowStyles.fromEdge

  return (
    <>
      {leftIcon && (
        <SlotIcon icon={leftIcon} side="leftSlot" style={edge}>
          {isStatusOn && <View style={styles.statusDot} />}
        </SlotIcon>
      )}
      {leftImageUrl && !leftIcon ? (
        <View style={[rowStyles.leftSlot, styles.picture, edge]}>
          <RoundImage
            src={leftImageUrl}
            size={PICTURE_SIZE}
            name={typeof leftText === 'string' ? leftText : undefined}
            indicator={row.indicator}
            extraData={row.extraData}
          />
        </View>
      ) : null}
      {row.bookmark && <Bookmark />}
    </>
  )
}

/** Marks a favourite. */
export function Bookmark() {
  const { bookmark } = useStyles(makeStyles)
  return <IconBLK name="bookmark_selected" size={16} color={bookmark.color} style={bookmark} />
}

/** What stands behind a row's texts. */
export function RightSide(row: UniversalRowProps) {
  const { rightIcon, isNews, touchButton, disableWhiteSpace } = row
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  if (!rightIcon || isTouchable(row)) return null

  const isUsual = !isNews && !touchButton && !disableWhiteSpace
  const place = [disableWhiteSpace && rowStyles.fromEdge, isNews && styles.newsIcon, touchButton && styles.besideButton]
  return <SlotIcon icon={rightIcon} side="rightSlot" style={!isUsual && place} />
}

const isTouchable = ({ rightIcon, isTouchText }: UniversalRowProps) =>
  isTouchText && rightIcon !== undefined && 'onPress' in rightIcon

export const hasButtons = (row: UniversalRowProps) =>
  isTouchable(row) || Boolean(row.touchButton ?? row.rightContentTouch)

/** What lies over a row and is pressed by itself. */
export function Buttons({ rightIcon, isTouchText, touchButton, rightContentTouch, ...row }: UniversalRowProps) {
  const rowStyles = useStyles(makeRowStyles)
  const styles = useStyles(makeStyles)
  const place = [rowStyles.rightSlot, rowStyles.fromEdge, styles.touchable]

  return (
    <>
      {rightIcon && isTouchText && 'onPress' in rightIcon && (
        <Pressable
          role="button"
          aria-label={rightIcon.accessibilityLabel}
          onPress={rightIcon.onPress}
          style={[place, row.isNews && styles.newsIcon, touchButton && styles.besideButton]}
        >
          <RowIcon icon={rightIcon} />
        </Pressable>
      )}
      {touchButton && (
        <View style={place}>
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

const makeStyles = ({ Bookmark: theme, UniversalRow }: Theme) =>
  StyleSheet.create({
    picture: isIos ? { top: 14 } : { marginTop: -PICTURE_SIZE / 2 },
    statusDot: {
      position: 'absolute',
      top: 0,
      right: 0,
      width: 7,
      height: 7,
      borderRadius: 3.5,
      backgroundColor: UniversalRow.statusColor,
    },
    bookmark: { position: 'absolute', top: -8, left: 47, color: theme.colorOn },

    newsIcon: { top: isIos ? '35%' : '45%' },
    besideButton: { transform: [{ translateX: -35 }] },
    touchable: { pointerEvents: 'auto' },
    button: { width: 30, height: 30, borderRadius: 15, alignItems: 'center', justifyContent: 'center' },
    contentTouch: { position: 'absolute', top: 10, right: 10, width: '30%', height: 30 },
  })
