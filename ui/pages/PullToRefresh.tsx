import { RefreshControl } from '@/platform/pullToRefresh'
import type { RefreshControlProps } from '@/platform/pullToRefresh/types'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'

/** For the `refreshControl` of a list or a scroll view, which gives it further props of its own. */
export function PullToRefresh(control: Omit<RefreshControlProps, 'color' | 'label'>) {
  const { LoadingIndicator } = useTheme()
  const texts = useTexts()
  return <RefreshControl {...control} color={LoadingIndicator.color} label={texts.SPOKEN_REFRESH} />
}
