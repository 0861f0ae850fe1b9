import type { GroupSummary } from '@/core/requests/departments'
import type { TelnumSummary } from '@/core/requests/numbers'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { checkButtonIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { CommonTitle } from '@/ui/CommonTitle'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { UniversalRowPhone } from '@/ui/UniversalRowPhone'

export type Kind = 'groups' | 'telnums'

/** One list draws both kinds, each below its title. */
export type SubscriptionRow =
  | { kind: 'title'; id: Kind }
  | { kind: 'groups'; id: string; group: GroupSummary; isLast: boolean }
  | { kind: 'telnums'; id: string; telnum: TelnumSummary }

export const listRows = (groups: GroupSummary[], telnums: TelnumSummary[]): SubscriptionRow[] => [
  ...(groups.length > 0 ? [{ kind: 'title', id: 'groups' } as const] : []),
  ...groups.map(group => ({ kind: 'groups', id: group.id, group, isLast: group === groups.at(-1) }) as const),
  { kind: 'title', id: 'telnums' },
  ...telnums.map(telnum => ({ kind: 'telnums', id: telnum.tn, telnum }) as const),
]

interface SubscriptionProps {
  row: SubscriptionRow
  isChosen: boolean
  onPress: () => void
}

/** A department or number whose missed calls the user may hear of, or the title above them. */
export function Subscription({ row, isChosen, onPress }: SubscriptionProps) {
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
        onPress={onPress}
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
      onPress={onPress}
    />
  )
}
