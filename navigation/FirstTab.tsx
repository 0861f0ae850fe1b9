import { useTexts } from '@/texts/useTexts'
import { MainHeader } from '@/ui/MainHeader'

/** Stands in for the call history until it is there. */
export function FirstTab() {
  return <MainHeader title={useTexts().HISTORY} large />
}
