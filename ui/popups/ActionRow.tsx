import { useTheme } from '@/theme/useTheme'
import { UniversalRow } from '../rows/UniversalRow'
import { ThemeCustomProvider } from '../ThemeCustomProvider'
import type { PopupLeftIconItem } from './types'

interface ActionRowProps {
  item: PopupLeftIconItem
  iconAtRight?: boolean
  onPress: () => void
}

/** One action of a menu. */
export function ActionRow({ item: { text, icon, iconColor, red }, iconAtRight, onPress }: ActionRowProps) {
  const { Popup } = useTheme()
  const row = (
    <UniversalRow
      leftText={text}
      leftIcon={icon && !iconAtRight ? { name: icon, color: red ? Popup.attentionColor : iconColor } : undefined}
      rightIcon={icon && iconAtRight ? { name: icon, color: iconColor ?? 'TEXT' } : undefined}
      onPress={onPress}
      testID={`popup_row_${text}`}
      disableBottomLine
    />
  )
  if (!red) return row
  return (
    <ThemeCustomProvider customStyles={{ UniversalRow: { textColor: Popup.attentionColor } }}>
      {row}
    </ThemeCustomProvider>
  )
}
