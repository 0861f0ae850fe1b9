import { userRole } from '@/core/access/access'
import { analyticsEvent } from '@/core/analytics/events'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'

/** Only an administrator can change that there are none. */
export function NoGroups() {
  const texts = useTexts()
  const isHead = userRole() === 'h'

  function add() {
    analyticsEvent('click_add_group')
    SceneRouter.open('groupAdd')
  }
  return (
    <NoContentScreen
      icon={{ name: 'department_big' }}
      pageTitle={texts.GROUPS_NO}
      mainText={isHead ? texts.GROUP_NOTASSIGNED_TEXT : texts.GROUP_DELETED_TEXT}
      button={isHead ? undefined : { title: texts.GROUP_ADD_GROUP, testID: 'add_first_group', onPress: add }}
    />
  )
}
