import { useTexts } from '@/texts/useTexts'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { InlineIcon } from '@/ui/InlineIcon'
import { StyledPadding, ViewCard } from '@/ui/Layout'
import { P } from '@/ui/Typography'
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
          <P>
            {texts.IVR_AUTO_TEXT_ONE}
            <InlineIcon name="icons_button_1" size={25} />
            {texts.IVR_AUTO_TEXT_TWO}
            <InlineIcon name="icons_button_2" size={25} />
            {texts.IVR_AUTO_TEXT_THREE}
          </P>
        </ViewCard>
      </StyledPadding>
    </>
  )
}
