import { StyledPadding } from '@/ui/pages/Layout'
import { StyledInfo } from '@/ui/texts/Typography'

/** Says what a choice is for while there is none. */
export function PickerHint({ text }: { text?: string }) {
  if (!text) return null
  return (
    <StyledPadding paddingBottom={10}>
      <StyledInfo topMargin={0}>{text}</StyledInfo>
    </StyledPadding>
  )
}
