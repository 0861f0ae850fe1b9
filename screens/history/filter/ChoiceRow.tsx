/*
 * Draws a UniversalRow as a radio option. The caller's row props are spread first, so the role,
 * checked state, title and icon set here take precedence over them.
 */
import { radioButtonIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { UniversalRow } from '@/ui/UniversalRow'
import type { UniversalRowProps } from '@/ui/universalRowProps'

interface ChoiceRowProps extends Pick<
  UniversalRowProps,
  'leftIcon' | 'searchValue' | 'disableBottomLine' | 'onPress' | 'testID'
> {
  title: string
  isChosen: boolean
}

/** One of several rows of which a single one is chosen. */
export function ChoiceRow({ title, isChosen, ...row }: ChoiceRowProps) {
  // The radio icon is built from the theme; a missing icon is passed on as undefined.
  const theme = useTheme()
  return (
    <UniversalRow
      {...row}
      role="radio"
      checked={isChosen}
      leftText={title}
      rightIcon={radioButtonIcon(isChosen, theme) ?? undefined}
      allowDoubleClick
    />
  )
}
