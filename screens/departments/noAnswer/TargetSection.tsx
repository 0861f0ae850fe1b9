import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { Section } from '@/ui/texts/Section'
import type { TimeoutDraft } from './useTimeoutDraft'

/** Who takes the calls in place of the department. */
export function TargetSection({ draft: { target, openPicker } }: { draft: TimeoutDraft }) {
  const texts = useTexts()
  const isEmployee = !!target && !target.destination.startsWith('@')
  return (
    <Section
      hasRows
      title={texts.GROUP_TIMEOUT_ACCOUNT_TITLE}
      help={isEmployee && texts.GROUP_TIMEOUT_ACCOUNT_TITLE_INFO}
    >
      <UniversalRow
        testID="timeout_target"
        leftIcon={{ name: isEmployee ? 'manager' : 'department' }}
        leftText={replaceSpacesWithOne(target?.name)}
        rightIcon={{ name: 'angle_right', color: 'MIST10' }}
        nextSceneKey="groupSelectTimeout"
        onPress={openPicker}
      />
    </Section>
  )
}
