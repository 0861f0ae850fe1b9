import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import type { TextInput } from 'react-native'
import type { IvrMap } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { Input } from '@/ui/fields/Input'
import { LeftRightPadding } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { FieldName } from '@/ui/texts/Typography'
import { changeMenu } from './changeMenus'

export interface NameHandle {
  /** Puts the cursor into the name of the menu. */
  focusInput: () => void
}

interface NameAndMessageProps {
  ref?: Ref<NameHandle>
  menus: IvrMap
  id: string
  editIVR: (menus: IvrMap) => void
}

/** A menu that a key leads to has a name of its own, and may say something when it begins. */
export function NameAndMessage({ ref, menus, id, editIVR }: NameAndMessageProps) {
  const texts = useTexts()
  const input = useRef<TextInput>(null)
  const { Name, voice } = menus[id] ?? {}
  const [silence] = useState(voice ? undefined : voice) // as it came, where nobody chooses a message
  useImperativeHandle(ref, () => ({ focusInput: () => input.current?.focus() }))

  function openMessage() {
    SceneRouter.open('greetingEdit', {
      greeting: voice,
      isCustomSelected: !!voice,
      hideRadio: true,
      defaultStandartGreeting: null,
      route: 'ivr',
      IVRMessage: true,
      onGreetingChange: ({ greeting }) => editIVR(changeMenu(menus, id, { voice: greeting || silence })),
    })
  }

  return (
    <>
      <LeftRightPadding>
        <FieldName>{texts.IVR_MENU_NAME}</FieldName>
        <Input
          ref={input}
          value={Name ?? ''}
          placeholder={texts.IVR_MENU_NAME_PLACEHOLDER}
          testID="ivr_name"
          onChangeText={next => editIVR(changeMenu(menus, id, { Name: next }))}
        />
      </LeftRightPadding>
      <UniversalRow
        leftText={texts.HANGUP}
        rightTextWidth={140}
        rightText={voice ? texts.IVR_MESSAGE_ON : texts.IVR_MESSAGE_OFF}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        nextSceneKey="greetingEdit"
        testID="ivr_message"
        onPress={openMessage}
      />
    </>
  )
}
