import { Text, View } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { IconBLK } from '../icons/IconBLK'
import { useScreenSize } from '../useScreenSize'

interface InlineIconProps {
  name: IconName
  size: number
  /** What a browser's screen reader says in its place; phones read the label of the whole text. */
  label: string
}

/** As high as a capital letter. */
const LETTER = 12

/** An icon that stands in the middle of a text, on its line: it is as big as the text, and doesn't push the line apart. */
function InlineIcon({ name, size, label }: InlineIconProps) {
  const { fontScale } = useScreenSize()
  const [side, letter] = [size * fontScale, LETTER * fontScale]
  return (
    <Text role="img" aria-label={label}>
      <View style={{ width: side, height: letter }}>
        <IconBLK name={name} size={side} style={{ position: 'absolute', top: (letter - side) / 2 }} />
      </View>
    </Text>
  )
}

const iconOf = (key: string) => (key === '#' ? 'icons_button_10_hashtag' : `icons_button_${key}`) as IconName

/** Props of a text that names telephone keys: "{1}" is drawn as key 1, and read aloud as such. */
export const withKeys = (text: string, size: number) => ({
  'aria-label': text.replace(/[{}]/g, ''),
  children: text
    .split(/[{}]/)
    .map((part, index) => (index % 2 ? <InlineIcon key={index} name={iconOf(part)} size={size} label={part} /> : part)),
})
