import { useTexts } from '@/texts/useTexts'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { StyledPadding, ViewCard } from '@/ui/Layout'
import { P } from '@/ui/Typography'
import { withKeys } from '@/ui/withKeys'
import { GreetingRow } from './GreetingRow'
import { OwnMessageTitle } from './OwnMessageTitle'
import type { RouteEditor } from './useRouteEditor'

/** The answering machine: callers press a key for a message or for a fax. */
export function MachineRows({ editor }: { editor: RouteEditor }) {
  const texts = useTexts()
  return (
    <>
      <OwnMessageTitle editor={editor}>{texts.AM_SMS}</OwnMessageTitle>
      <GreetingRow editor={editor} disableBottomLine />
      <HorisontalLine large />
      <StyledPadding paddingTop={20}>
        <ViewCard>
          <P
            {...withKeys(`${texts.IVR_AUTO_TEXT_ONE}{1}${texts.IVR_AUTO_TEXT_TWO}{2}${texts.IVR_AUTO_TEXT_THREE}`, 25)}
          />
        </ViewCard>
      </StyledPadding>
    </>
  )
}
