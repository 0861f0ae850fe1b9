import { useRef } from 'react'
import { View } from 'react-native'
import { capitaliseFirstLetter } from '@/core/utils/dates'
import { useMenuKeys } from '@/platform/dialog'
import { isAndroid } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import type { Icon } from '../icons/icons'
import type { ChoiceItem, ChoiceProps } from '../rows/choices'
import { UniversalRow } from '../rows/UniversalRow'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { findMark, pickItem } from './choiceItems'
import type { LightBoxHandle } from './LightBox'
import { PopupSheet } from './PopupSheet'
import { useChosenInView } from './useChosenInView'

/** Keeps the texts of rows without an icon in line with those that have one. */
const noIcon: Icon = { name: 'call_type_all', color: 'transparent' }

/** One value to pick from a short list; the current one has a check mark. */
export function PopupCheckList(choice: ChoiceProps) {
  const { items, selectedKey } = choice
  const texts = useTexts()
  const theme = useTheme()
  const box = useRef<LightBoxHandle>(null)
  const { scroller, onLayout } = useChosenInView()
  const hasIcons = items.some(item => item.icon)

  const press = (item: ChoiceItem) => box.current?.closeModal(null) && pickItem(item, choice)

  return (
    <PopupSheet {...choice} ref={box} scroller={scroller} name={texts.SELECT} panel={theme.PopupCheckList}>
      <View role="radiogroup" {...useMenuKeys()}>
        {items.map((item, index) => (
          <View key={item.key} onLayout={item.key === selectedKey ? onLayout : undefined}>
            {index > 0 && <HorisontalLine leftRightMargin />}
            <UniversalRow
              role={item.onPress ? 'button' : 'radio'}
              checked={item.onPress ? undefined : item.key === selectedKey}
              leftText={capitaliseFirstLetter(item.text)}
              leftIcon={item.icon ?? (hasIcons && isAndroid ? noIcon : undefined)}
              rightIcon={
                findMark(item, theme) ??
                (item.key === selectedKey ? { name: 'check', color: theme.PopupCheckList.iconColor } : undefined)
              }
              onPress={() => press(item)}
              testID={`choice_${item.key}`}
              disableBottomLine
            />
          </View>
        ))}
      </View>
    </PopupSheet>
  )
}
