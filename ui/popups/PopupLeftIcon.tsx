import { Fragment, useRef } from 'react'
import { StyleSheet, Text } from 'react-native'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { ActionRow } from './ActionRow'
import type { LightBoxHandle } from './LightBox'
import { PopupSheet } from './PopupSheet'
import type { PopupLeftIconItem, PopupLeftIconProps } from './types'

/** A list of actions, under a title if there is one. */
export function PopupLeftIcon({ data, options = {}, ...events }: PopupLeftIconProps) {
  const { title, subtitle, rightIcon } = options
  const texts = useTexts()
  const { Popup, PopupLeftIcon: theme } = useTheme()
  const styles = useStyles(makeStyles)
  const box = useRef<LightBoxHandle>(null)

  const press = ({ automaticallyClose, method }: PopupLeftIconItem) => box.current?.choose(method, automaticallyClose)

  return (
    <PopupSheet
      {...events}
      ref={box}
      name={title || subtitle || texts.SELECT}
      panel={{ backgroundColor: theme.backgroundColor, borderRadius: Popup.borderRadiusLarge }}
    >
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {subtitle && <Text style={styles.subtitle}>{subtitle}</Text>}
      {data.map((item, index) => (
        <Fragment key={item.text}>
          {isIos && (index > 0 || title || subtitle) && <HorisontalLine leftRightMargin />}
          <ActionRow item={item} iconAtRight={rightIcon} onPress={() => press(item)} />
        </Fragment>
      ))}
    </PopupSheet>
  )
}

const makeStyles = ({ constants, PopupLeftIcon: theme }: Theme) =>
  StyleSheet.create({
    title: {
      ...theme.titleFontStyle,
      marginTop: 30,
      marginBottom: 10,
      marginHorizontal: constants.containerPadding,
      color: theme.titleColor,
      fontSize: theme.titleFontSize,
    },
    subtitle: {
      ...theme.subTitleFontStyle,
      marginTop: 10,
      marginBottom: 20,
      marginHorizontal: constants.containerPadding,
      color: theme.subTitleColor,
      fontSize: theme.subTitleFontSize,
    },
  })
