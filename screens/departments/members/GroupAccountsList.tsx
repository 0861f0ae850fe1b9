import { useState } from 'react'
import { userRole } from '@/core/access/access'
import { ampEvents } from '@/core/analytics/ampEvents'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { SceneRouter } from '@/core/router'
import { useHandBack } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import { DragList } from '@/ui/dragList/DragList'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { MemberRow } from './MemberRow'
import { MembersHeading } from './MembersHeading'
import type { GroupMember, Members } from './splitMembers'

export interface GroupAccountsListProps {
  members: Members
  /** Gets the members as they stand when the user leaves. */
  onAccountsAdd: (members: Members) => void
}

/** Which members of a department take calls, and in which order their phones ring. */
export function GroupAccountsList({ members: initial, onAccountsAdd }: GroupAccountsListProps) {
  const texts = useTexts()
  const [members, setMembers] = useState(initial)
  const [isReordered, setReordered] = useState(false)
  const { answering, others } = members

  useOpened('GroupAccountsList', ampEvents.SETTINGS_GROUP_ACCOUNTS)
  useHandBack(() => onAccountsAdd(members))

  function change(next: Members, isDragged = false) {
    setMembers(next)
    setReordered(isDragged)
  }
  function silence(member: GroupMember) {
    analyticsEvent('choose_employee', 'action', 'delete')
    change({ answering: without(answering, member), others: [...others, member] })
  }
  function addToAnswering(member: GroupMember) {
    if (!isReordered) analyticsEvent('choose_employee', 'action', 'add')
    change({ answering: [...answering, member], others: without(others, member) })
  }
  const openPicker = () => SceneRouter.open('groupAccountsAdd', { members, onMembersChange: change })

  const isEmpty = answering.length + others.length === 0
  return (
    <Page
      title={texts.GROUPS_ACCOUNTS}
      header={{ gray: isEmpty }}
      back={{ reportedAs: 'GroupAccountsList' }}
      list={
        isEmpty ? (
          <NoContentScreen
            icon={{ name: 'staff' }}
            pageTitle={texts.GROUP_ALL_NO_TITLE}
            mainText={texts.GROUPS_NOBODY_ACCOUNTS}
            button={{ title: texts.GROUP_ADD_ACC, testID: 'select_members', onPress: openPicker }}
          />
        ) : (
          <DragList
            testID="members"
            data={answering}
            keyOf={({ id }) => id}
            nameOf={({ id, n }) => n ?? id}
            onReorder={next => change({ answering: next, others }, true)}
            header={
              <>
                {userRole() === 'a' && <PickerRow onPress={openPicker} />}
                <MembersHeading title={texts.GROUP_ANSWER} note={answering.length ? '' : texts.GROUP_ALL_NO_ANSWER} />
              </>
            }
            renderRow={(member, handle, index) => (
              <MemberRow
                member={member}
                icon="minus"
                handle={handle}
                isLast={index === answering.length - 1}
                onMove={() => silence(member)}
              />
            )}
            footer={
              <>
                <HorisontalLine large />
                <MembersHeading title={texts.GROUP_NO_ANSWER} note={others.length ? '' : texts.GROUP_ALL_ANSWER} />
                {others.map((member, index) => (
                  <MemberRow
                    key={member.id}
                    member={member}
                    icon="plus"
                    isLast={index === others.length - 1}
                    onMove={() => addToAnswering(member)}
                  />
                ))}
              </>
            }
          />
        )
      }
    />
  )
}

const without = (members: readonly GroupMember[], { id }: GroupMember) => members.filter(member => member.id !== id)

function PickerRow({ onPress }: { onPress: () => void }) {
  const texts = useTexts()
  return (
    <>
      <UniversalRow
        disableBottomLine
        testID="select_members"
        leftText={texts.GROUP_ADD_ACC}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        nextSceneKey="groupAccountsAdd"
        onPress={onPress}
      />
      <HorisontalLine large />
    </>
  )
}
