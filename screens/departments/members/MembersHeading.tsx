import { isIos } from '@/platform/look'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { StyledInfo } from '@/ui/texts/Typography'

/** Stands over some of the members; the note is for want of any. */
export const MembersHeading = ({ title, note }: { title: string; note?: string }) => (
  <>
    <CommonTitle>{title}</CommonTitle>
    {isIos && <HorisontalLine leftRightMargin />}
    {note && (
      <StyledInfo paddingLeftRight={20} paddingBottom={20}>
        {note}
      </StyledInfo>
    )}
  </>
)
