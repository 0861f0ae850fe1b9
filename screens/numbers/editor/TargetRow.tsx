/*
 * Names the person or department a route leads to and opens the matching picker through the
 * editor, which marks the present target there. A route without a name for its target shows the
 * text for no selection.
 */
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import type { RouteEditor } from './useRouteEditor'

/** The department or employee who answers. */
export function TargetRow({ editor, kind }: { editor: RouteEditor; kind: 'group' | 'account' }) {
  const texts = useTexts()
  const isGroup = kind === 'group'
  return (
    <UniversalRow
      testID="route_target"
      leftText={isGroup ? texts.GROUP : texts.ACCOUNT}
      rightText={replaceSpacesWithOne(editor.route.targetName) || texts.NO_SELECT}
      rightTextWidth={140}
      rightIcon={{ name: 'angle_right', color: 'MIST10' }}
      onPress={() => editor.choosePerson(kind)}
    />
  )
}
