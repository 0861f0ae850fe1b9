import { Illustration } from '@/platform/illustration'
import type { IllustrationProps } from '@/platform/illustration/types'
import { useTheme } from '@/theme/useTheme'
import type { Part } from './shapes'

interface PictureProps {
  parts: readonly Part[]
  box: IllustrationProps['box']
}

/** A drawing in the colours of the theme. It fills its parent. */
export function Picture({ parts, box }: PictureProps) {
  const { colors } = useTheme()
  return <Illustration box={box} shapes={parts.map(part => ({ ...part, color: colors[part.color] }))} />
}
