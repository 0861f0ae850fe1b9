/*
 * Lays out the answering machine as a title for an own message, the greeting row and a card that
 * explains the keys. Apart from the greeting there is nothing to set here; changes go through the
 * shared editor.
 */
import { useTexts } from '@/texts/useTexts'
import { StyledPadding, ViewCard } from '@/ui/pages/Layout'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { P } from '@/ui/texts/Typography'
import { withKeys } from '@/ui/texts/withKeys'
import { GreetingRow } from './GreetingRow'
import { OwnMessageTitle } from './OwnMessageTitle'
import type { RouteEditor } from './useRouteEditor'

/** The answering machine: callers press a key for a message or for a fax. */
export function MachineRows({ editor }: { editor: RouteEditor }) {
  const texts = useTexts()
  // The three texts are joined around the marks {1} and {2}, which withKeys receives within one
  // string.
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
