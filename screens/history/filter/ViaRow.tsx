/*
 * Provides the two rows of the history filter that show the present choice and open the viaFilter
 * scene to change it. Each row disappears when there are fewer than two things to choose from.
 * Choices come back through setVia; the number row first adds tnns, a map from each chosen number
 * to its own name, or to '' if it has none.
 */
import { StyleSheet, View } from 'react-native'
import { useCompanyNumbers } from '@/core/company/useCompanyNumbers'
import { useDepartments } from '@/core/company/useDepartments'
import { useNumberNames } from '@/core/company/useNumberNames'
import { viaText } from '@/core/company/viaText'
import type { ViaSelection } from '@/core/filters/historyFilters'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import type { Icon } from '@/ui/icons/icons'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { P } from '@/ui/texts/Typography'
import { listReports } from './filterReports'

interface ViaRowProps {
  via: ViaSelection
  setVia: (via: ViaSelection) => void
}

/** Leads to the choice of company numbers, where there is one. */
export function NumbersRow({ via, setVia }: ViaRowProps) {
  const texts = useTexts()
  const { readNumber, ownNameOf } = useNumberNames()
  const { numbers, sims } = useCompanyNumbers()
  // One number and no sims make 1, so there is nothing to choose. The hooks stand above this
  // return because their order must be the same on each render.
  if (numbers.length + sims.length < 2) return null

  // Without numbers, number is '' and others is empty; with two or more, others is filled and no
  // single name is shown.
  const [number = '', ...others] = via.numbers ?? []
  // Set only for a single number outside a saved list; the row then shows the name above the
  // number instead of the plain text.
  const ownName = !via.name && others.length === 0 && ownNameOf(number)
  /** The filter bar has only the choice to name the numbers from. */
  const choose = (next: ViaSelection) =>
    setVia({ ...next, tnns: Object.fromEntries((next.numbers ?? []).map(name => [name, ownNameOf(name) ?? ''])) })

  return (
    <UniversalRow
      leftText={texts.HISTORY_FILTER_VIA}
      rightText={viaText(via, readNumber)}
      rightTextWidth={180}
      rightContent={ownName ? <NamedNumber name={ownName} number={viaText(via, readNumber)} /> : undefined}
      rightContentWidth={150}
      rightIcon={angleRight}
      nextSceneKey="viaFilter"
      testID="choose_numbers"
      onPress={() => SceneRouter.open('viaFilter', { ...listReports, via, setVia: choose })}
    />
  )
}

/**
 * Each text is limited to one line, so a long name is cut off and does not push the number down.
 */
function NamedNumber({ name, number }: { name: string; number: string }) {
  return (
    <View>
      <P numberOfLines={1} style={styles.right}>
        {name}
      </P>
      <P numberOfLines={1} style={styles.right}>
        {number}
      </P>
    </View>
  )
}

/** Leads to the choice of a department, where there is one. */
export function DepartmentRow({ via, setVia }: ViaRowProps) {
  const texts = useTexts()
  // The hook is called on each render, since nothing returns before it. A single department offers
  // no choice, so the row is left out.
  if (useDepartments().departments.length < 2) return null

  return (
    <UniversalRow
      leftText={texts.GROUP}
      rightText={via.name || texts.ALL_EMPLOYEE}
      rightTextWidth={180}
      rightIcon={angleRight}
      nextSceneKey="viaFilter"
      testID="choose_department"
      onPress={() => SceneRouter.open('viaFilter', { isInternal: true, via, setVia })}
    />
  )
}

/**
 * Shared by both rows; they read it while rendering, when the module has already loaded.
 */
const angleRight: Icon = { name: 'angle_right', color: 'MIST15' }

const styles = StyleSheet.create({ right: { textAlign: 'right' } })
