import { Fragment, useRef } from 'react'
import { View } from 'react-native'
import { capitaliseFirstLetter } from '@/core/utils/dates'
import { isAndroid, isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { HorisontalLine } from '../HorisontalLine'
import type { Icon } from '../icons'
import { UniversalRow } from '../UniversalRow'
import type { LightBoxHandle } from './LightBox'
import { PopupSheet } from './PopupSheet'
import type { PopupCheckListProps } from './types'

/** Keeps the texts of rows without an icon in line with those that have one. */
const noIcon: Icon = { name: 'call_type_all', color: 'transparent' }

/** One value to pick from a short list; the current one has a check mark. */
export function PopupCheckList({
  data,
  dataIcons,
  selectedKey,
  selectedMethod,
  blockerData = {},
  blockerMethod,
  onCancel,
  ...events
}: PopupCheckListProps) {
  const texts = useTexts()
  const { PopupCheckList: theme, effectiveSale } = useTheme()
  const box = useRef<LightBoxHandle>(null)

  const needToBuy: Icon[] = [
    { name: 'need_to_buy', color: effectiveSale.background },
    { name: 'need_to_buy1', color: effectiveSale.text },
  ]
  const checkMark: Icon = { name: 'check', color: theme.iconColor }

  // What is picked may open the next list, so this one has to be gone by then.
  function pick(key: string, value: string) {
    if (!box.current?.closeModal(true)) return
    if (blockerData[key]) blockerMethod?.(key)
    else if (key !== selectedKey) selectedMethod?.(key, value)
  }

  return (
    <PopupSheet
      {...events}
      ref={box}
      name={texts.SELECT}
      panel={theme}
      onCancel={() => box.current?.closeModal() && onCancel?.()}
    >
      <View role="radiogroup">
        {Object.entries(data).map(([key, value = ''], index) => (
          <Fragment key={key}>
            {index > 0 && <HorisontalLine leftRightMargin />}
            {typeof value === 'string' ? (
              <UniversalRow
                role="radio"
                checked={key === selectedKey}
                leftText={capitaliseFirstLetter(value)}
                leftIcon={dataIcons?.[key] ?? (dataIcons && isAndroid ? noIcon : undefined)}
                rightIcon={isIos && blockerData[key] ? needToBuy : key === selectedKey ? checkMark : undefined}
                onPress={() => pick(key, value)}
                testID={`popup_row_${key}`}
                disableBottomLine
              />
            ) : (
              value
            )}
          </Fragment>
        ))}
      </View>
    </PopupSheet>
  )
}
