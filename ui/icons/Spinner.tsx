import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native'
import { useTexts } from '@/texts/useTexts'

/** Turns while something is under way, and tells a screen reader to wait: `isSilent` where words beside it do. */
export function Spinner({ isSilent, ...spinner }: ActivityIndicatorProps & { isSilent?: boolean }) {
  const texts = useTexts()
  return <ActivityIndicator {...spinner} aria-hidden={isSilent} aria-label={isSilent ? undefined : texts.WAIT} />
}
