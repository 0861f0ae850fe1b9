import { SceneRouter } from '@/core/router'
import { russianDeclension } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { Section } from '@/ui/texts/Section'
import type { EmployeeForm } from './useEmployeeForm'

/** The departments that a head looks after. */
export function DepartmentsSection({ form }: { form: EmployeeForm }) {
  const texts = useTexts()
  const { groups } = form.values
  const [first] = groups

  function describe() {
    if (!first) return texts.WITHOUT_GROUPS
    return groups.length === 1
      ? first.value
      : `${groups.length} ${russianDeclension(texts.GROUP_TITLES, groups.length)}`
  }
  return (
    <Section hasRows title={texts.SETTINGS_GROUPS} help={form.isEditable('law') && texts.GROUP_HEAD_TEXT}>
      <UniversalRow
        testID="headed_departments"
        leftText={describe()}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        nextSceneKey="selectGroupsMultiple"
        onPress={() =>
          SceneRouter.open('selectGroupsMultiple', {
            title: texts.GROUP,
            selectedGroupsInitial: groups,
            selectedMethod: chosen => form.handleChange(chosen, 'groups'),
          })
        }
      />
    </Section>
  )
}
