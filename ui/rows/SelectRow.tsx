import { useState } from 'react'
import type { PressPlace } from '@/platform/press/types'
import type { ChoiceProps } from './choices'
import { openChoice } from './openChoice'
import { UniversalRow } from './UniversalRow'
import type { UniversalRowProps } from './universalRowProps'

interface SelectRowProps<Key extends string | number>
  extends
    ChoiceProps<Key>,
    Pick<UniversalRowProps, 'leftIcon' | 'leftSmallText' | 'rightTextWidth' | 'disableBottomLine' | 'testID'> {
  /** Without one the value itself stands in its place. */
  title?: string
  /** Shown in place of the chosen entry's own text. */
  value?: string
  /** It can't be changed now. */
  disabled?: boolean
}

/** A setting with its value. Pressed, it lets the user choose another one, the way his phone does it. */
export function SelectRow<Key extends string | number>(props: SelectRowProps<Key>) {
  const { title, items, selectedKey, onSelect, onBlocked, onCancel, onOpen, onClose, disabled, ...row } = props
  const { value = items.find(({ key }) => key === selectedKey)?.text, ...look } = row
  const [isOpen, setOpen] = useState(false)

  const close = () => {
    setOpen(false)
    onClose?.()
  }
  function choose(place: PressPlace) {
    setOpen(true)
    const choice = { items, selectedKey, onSelect, onBlocked, onCancel, onOpen, onClose: close }
    if (!openChoice({ ...choice, place })) setOpen(false)
  }
  return (
    <UniversalRow
      {...look}
      leftText={title ?? value}
      rightText={title === undefined ? undefined : value}
      rightIcon={{ name: 'triangle_down' }}
      selected={isOpen}
      onPress={disabled ? undefined : choose}
    />
  )
}
