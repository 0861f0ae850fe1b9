import { checkButtonIcon, radioButtonIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { UniversalRow } from './UniversalRow'
import type { UniversalRowProps } from './universalRowProps'

interface ChoiceRowProps extends Omit<UniversalRowProps, 'leftText' | 'rightIcon' | 'role' | 'checked'> {
  title: string
  isChosen: boolean
  /** Of these rows any number can be chosen, not just one. */
  isTick?: boolean
}

/** A row that can be chosen among others. Quick taps on several rows all count. */
export function ChoiceRow({ title, isChosen, isTick, ...row }: ChoiceRowProps) {
  const theme = useTheme()
  const mark = isTick ? checkButtonIcon(isChosen, theme) : radioButtonIcon(isChosen, theme)
  return (
    <UniversalRow
      {...row}
      role={isTick ? 'checkbox' : 'radio'}
      checked={isChosen}
      leftText={title}
      rightIcon={mark ?? undefined}
      allowDoubleClick
    />
  )
}
