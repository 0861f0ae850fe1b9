import { memo } from 'react'
import type { GroupSummary } from '@/core/requests/departments'
import type { TelnumSummary } from '@/core/requests/numbers'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { checkButtonIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'

export type Kind = 'groups' | 'telnums'

/** One list draws both kinds, each below its title. */
export type SubscriptionRow =
  | { kind: 'title'; key: string; id: Kind }
  | { kind: 'groups'; key: string; id: string; group: GroupSummary; isLast: boolean }
  | { kind: 'telnums'; key: string; id: string; telnum: TelnumSummary }

export const listRows = (groups: GroupSummary[], telnums: TelnumSummary[]): SubscriptionRow[] => [
  ...(groups.length > 0 ? [title('groups')] : []),
  ...groups.map(
    group =>
      ({ kind: 'groups', key: `group ${group.id}`, id: group.id, group, isLast: group === groups.at(-1) }) as const,
  ),
  title('telnums'),
  ...telnums.map(telnum => ({ kind: 'telnums', key: telnum.tn, id: telnum.tn, telnum }) as const),
]

const title = (id: Kind) => ({ kind: 'title', key: `title ${id}`, id }) as const

interface SubscriptionProps {
  row: SubscriptionRow
  isChosen: boolean
  /** The same one at each drawing. */
  toggle: (kind: Kind, id: string) => void
}

/**
 * A department or number whose missed calls the user may hear of, or the title above them. A tick draws its own row
 * anew, not all in sight.
 */
export const Subscription = memo(function Subscription({ row, isChosen, toggle }: SubscriptionProps) {
  const texts = useTexts()
  const theme = useTheme()
  if (row.kind === 'title') {
    return (
      <>
        {row.id === 'telnums' && <HorisontalLine large />}
        <CommonTitle>{row.id === 'groups' ? texts.PUSH_MISSED_GROUP : texts.PUSH_MISSED_PHONE}</CommonTitle>
        {isIos && <HorisontalLine leftRightMargin />}
      </>
    )
  }
  if (row.kind === 'groups') {
    return (
      <ChoiceRow
        isTick
        testID={`group_${row.id}`}
        title={row.group.n}
        isChosen={isChosen}
        disableBottomLine={row.isLast}
        onPress={() => toggle('groups', row.id)}
      />
    )
  }
  const { tnn, ftn } = row.telnum
  return (
    <UniversalRowPhone
      allowDoubleClick
      role="checkbox"
      checked={isChosen}
      testID={`telnum_${row.id}`}
      leftText={tnn || ftn}
      leftSmallText={tnn ? ftn : undefined}
      rightIcon={checkButtonIcon(isChosen, theme) ?? undefined}
      onPress={() => toggle('telnums', row.id)}
    />
  )
})
