import { useTexts } from '@/texts/useTexts'
import { FutureSection } from '@/ui/pages/FutureSection'

/** Exceptions to the working time, which the web interface keeps. */
export function Interval({ title = '' }: { title?: string }) {
  const texts = useTexts()
  return <FutureSection title={title} text={texts.WORK_EDIT_INTERVAL_TEXT} withoutBottomText />
}
