import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { askFirst } from '@/core/router/messages'
import { useTexts } from '@/texts/useTexts'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { LeftRightPadding } from '@/ui/pages/Layout'
import { P } from '@/ui/texts/Typography'
import { withKeys } from '@/ui/texts/withKeys'

interface RemoveKeyProps {
  button: string
  /** The key leads somewhere. */
  isSet: boolean
  /** It leads to a menu whose keys lead to further ones. */
  hasMenusBelow: boolean
  onRemove: () => void
}

/** Takes the last key out of a menu, after a question if that loses something. The first three always stay. */
export function RemoveKey({ button, isSet, hasMenusBelow, onRemove }: RemoveKeyProps) {
  const texts = useTexts()

  if (['1', '2', '3'].includes(button)) {
    return (
      <LeftRightPadding>
        <P top={20} {...withKeys(`${texts.IVR_BUTTONS} {1}, {2}, {3} ${texts.IVR_BUTTON_TEXT}`, 25)} />
      </LeftRightPadding>
    )
  }

  async function remove() {
    amplitudeEvent(ampEvents.IVR_DELETE_BUTTON)
    if (!isSet) return onRemove()
    const isSure = await askFirst({
      title: hasMenusBelow ? texts.IVR_DELETE_BUTTON_TITLE_IVR : texts.IVR_DELETE_BUTTON_TITLE,
      text: hasMenusBelow ? texts.IVR_DELETE_BUTTON_TEXT_IVR : texts.IVR_DELETE_BUTTON_TEXT,
      icon: { name: 'warning' },
      confirm: texts.BUTTON_DELETE,
      red: true,
    })
    amplitudeEvent(isSure ? ampEvents.IVR_DELETE_BUTTON_CONFIRM : ampEvents.IVR_DELETE_BUTTON_CANCEL)
    if (isSure) onRemove()
  }

  return (
    <LeftRightPadding>
      <WhiteButton text={texts.IVR_DELETE_BUTTON} marginTop={20} testID="ivr_delete" onPress={remove} />
    </LeftRightPadding>
  )
}
