import { ampEvents } from '@/core/analytics/ampEvents'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { useGoneRecord } from '@/core/loading/useEntityCheck'
import { getGroupInfo, type Distribution } from '@/core/requests/departments'
import { SceneRouter } from '@/core/router'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { showGroups, useGroupCheck } from '../groupChanges'
import { GroupDetails } from './GroupDetails'
import { MemberList } from './MemberList'
import { useGroupRemoval } from './useGroupRemoval'

export interface GroupProps {
  id: string
  /** What the list knew, until the department itself has come. */
  title?: string
  coType?: Distribution
  canDeleteGroup?: boolean
}

/** One department, to be looked at, changed and deleted. */
export function Group({ id, title, coType, canDeleteGroup = false }: GroupProps) {
  const texts = useTexts()
  const answer = useAnswer(getGroupInfo(id))
  const group = answer.data?.group
  const check = useGroupCheck()
  const { removeGroup, isAsking } = useGroupRemoval(group)

  useOpened('Group', ampEvents.SETTINGS_GROUP)
  useGoneRecord(id, answer.data && !group, check)

  async function edit() {
    if (await check(id)) SceneRouter.open('groupEdit', { groupId: id })
  }

  const buttons = (
    <>
      <HorisontalLine large />
      <StyledPadding paddingTop={20} paddingBottom={20} style={{ gap: 20 }}>
        <WhiteButton testID="edit_group" text={texts.GROUP_EDIT} onPress={edit} />
        {canDeleteGroup && (
          <WhiteButton testID="delete_group" text={texts.GROUP_DELETE} selected={isAsking} onPress={removeGroup} />
        )}
      </StyledPadding>
    </>
  )
  return (
    <Page
      hasTabBar
      testID="group"
      title={replaceSpacesWithOne(group?.n ?? title) || texts.SETTINGS_GROUP}
      back={{ reportedAs: 'Group' }}
      onBack={showGroups}
      loaded={{ ...answer, data: group }}
      list={
        group && (
          <MemberList
            group={group}
            header={<GroupDetails group={{ ...group, co: group.co ?? coType }} />}
            footer={buttons}
          />
        )
      }
    />
  )
}
