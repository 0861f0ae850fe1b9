import { IconBLK, type IconBLKProps } from './IconBLK'

/** An icon that stands in the middle of a text, on its line. */
export function InlineIcon({ name, size }: Pick<IconBLKProps, 'name'> & { size: number }) {
  return <IconBLK name={name} size={size} style={{ transform: [{ translateY: size / 4 }] }} />
}
