import { useMemo, type ReactElement } from 'react'
import { userRoleName } from '@/core/access/roles'
import { analyticsEvent } from '@/core/analytics/events'
import { getAvatar } from '@/core/exchange/accountAddress'
import type { GroupInfo } from '@/core/requests/departments'
import { useDomain } from '@/core/store/useDomain'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import type { Texts } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { List } from '@/ui/lists/List'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { MembersHeading } from '../members/MembersHeading'
import { splitMembers, type GroupMember } from '../members/splitMembers'

type Row = { title: string; note?: string } | { member: GroupMember; isLast: boolean }

interface MemberListProps {
  group: GroupInfo
  header: ReactElement
  footer: ReactElement
}

/** Who takes the calls of a department, in the order in which they ring, and who else belongs to it. */
export function MemberList({ group, header, footer }: MemberListProps) {
  const texts = useTexts()
  const domain = useDomain()
  const rows = useMemo(() => listRows(group, texts), [group, texts])

  return (
    <List
      data={rows}
      keyOf={row => ('title' in row ? `title ${row.title}` : row.member.id)}
      header={header}
      footer={footer}
      renderRow={row =>
        'title' in row ? (
          <>
            <HorisontalLine large />
            <MembersHeading {...row} />
          </>
        ) : (
          <UniversalRow
            testID={`member_${row.member.id}`}
            leftImageUrl={getAvatar(row.member.id, domain)}
            leftText={replaceSpacesWithOne(row.member.n)}
            leftSmallText={row.member.j}
            extra={{ grayRectangleText: userRoleName(row.member.userRole) }}
            disableBottomLine={row.isLast}
            analyticsEvent={() => analyticsEvent('click_group', 'place', 'staff')}
          />
        )
      }
    />
  )
}

function listRows(group: GroupInfo, texts: Texts): Row[] {
  const { answering, others } = splitMembers(group)
  if (answering.length + others.length === 0) return [{ title: texts.SETTINGS_ACCOUNTS, note: texts.GROUPS_NOBODY_IN }]

  const section = (title: string, members: readonly GroupMember[], note: string): Row[] => [
    { title, note: members.length ? undefined : note },
    ...members.map((member, index) => ({ member, isLast: index === members.length - 1 })),
  ]
  return [
    ...section(texts.GROUP_ANSWER, answering, texts.GROUP_ALL_NO_ANSWER),
    ...section(texts.GROUP_NO_ANSWER, others, texts.GROUP_ALL_ANSWER),
  ]
}
