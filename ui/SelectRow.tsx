import { useState } from 'react'
import { openChoice } from './popups/openChoice'
import type { ChoiceProps } from './popups/types'
import { UniversalRow } from './UniversalRow'
import type { UniversalRowProps } from './universalRowProps'

interface SelectRowProps<Key extends string | number>
  extends
    ChoiceProps<Key>,
    Pick<UniversalRowProps, 'leftIcon' | 'leftSmallText' | 'rightTextWidth' | 'disableBottomLine' | 'testID'> {
  title: string
  /** Shown at the right in place of the chosen entry's own text. */
  value?: string
}

/** A setting with its value. Pressed, it lets the user choose another one, the way his phone does it. */
export function SelectRow<Key extends string | number>(props: SelectRowProps<Key>) {
  const { title, value, items, selectedKey, onSelect, onBlocked, onCancel, onOpen, onClose, ...row } = props
  const [isOpen, setOpen] = useState(false)

  const close = () => {
    setOpen(false)
    onClose?.()
  }
  return (
    <UniversalRow
      {...row}
      leftText={title}
      rightText={value ?? items.find(({ key }) => key === selectedKey)?.text}
      rightIcon={{ name: 'triangle_down' }}
      selected={isOpen}
      onPress={place => {
        setOpen(true)
        const choice = { items, selectedKey, onSelect, onBlocked, onCancel, onOpen, onClose: close }
        if (!openChoice({ ...choice, place })) setOpen(false)
      }}
    />
  )
}
