import { openLink } from '@/platform/links'
import { useTheme } from '@/theme/useTheme'
import { P, type PProps } from './Typography'

export interface LinkInTextProps extends Omit<PProps, 'onPress' | 'children'> {
  text: string
  /** A web address to open. */
  link?: string
  /** Runs in place of opening the address. */
  onPress?: () => void
  /** Reports that the address was handed on. */
  log?: () => void
}

/** A text in the colour of links that runs an action or opens an address. */
export function LinkInText({ text, link, onPress, log, ...paragraph }: LinkInTextProps) {
  const { LinkInText: theme } = useTheme()

  const press = () => {
    if (onPress) return onPress()
    if (link) void openLink(link)
    log?.()
  }

  return (
    <P role="link" color={theme.color} {...paragraph} onPress={press}>
      {text}
    </P>
  )
}
