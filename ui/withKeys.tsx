import { Text } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { IconBLK } from './IconBLK'

interface InlineIconProps {
  name: IconName
  size: number
  /** What a browser's screen reader says in its place; phones read the label of the whole text. */
  label: string
}

/** An icon that stands in the middle of a text, on its line. */
const InlineIcon = ({ name, size, label }: InlineIconProps) => (
  <Text role="img" aria-label={label}>
    <IconBLK name={name} size={size} style={{ transform: [{ translateY: size / 4 }] }} />
  </Text>
)

const iconOf = (key: string) => (key === '#' ? 'icons_button_10_hashtag' : `icons_button_${key}`) as IconName

/** Props of a text that names telephone keys: "{1}" is drawn as key 1, and read aloud as such. */
export const withKeys = (text: string, size: number) => ({
  'aria-label': text.replace(/[{}]/g, ''),
  children: text
    .split(/[{}]/)
    .map((part, index) => (index % 2 ? <InlineIcon key={index} name={iconOf(part)} size={size} label={part} /> : part)),
})
