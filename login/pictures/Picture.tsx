import { Illustration } from '@/platform/illustration'
import type { IllustrationProps } from '@/platform/illustration/types'
import { useTheme } from '@/theme/useTheme'
import type { Part } from './shapes'

interface PictureProps extends Omit<IllustrationProps, 'shapes'> {
  parts: readonly Part[]
}

/** A drawing in the colours of the theme. */
export function Picture({ parts, ...place }: PictureProps) {
  const { colors } = useTheme()
  return <Illustration {...place} shapes={parts.map(part => ({ ...part, color: colors[part.color] }))} />
}
