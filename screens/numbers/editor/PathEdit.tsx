/*
 * Edits one route of a scheduled number on a page of its own. The route lives in a draft that the
 * form changes, and it reaches the caller through onDataChange when the page is left. Menus are
 * different: each change goes at once to this page's copy and to the editor below, so leaving
 * without a usable menu has to put the earlier ones back there.
 */
import { useEffect, useRef, useState } from 'react'
import type { TextInput } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { checkInfoIvr } from '@/core/company/voiceMenus'
import { isSame } from '@/core/form/merge'
import { useUnsaved } from '@/core/form/unsaved'
import { findRootId } from '@/core/requests/menuIds'
import type { TelnumRoute } from '@/core/requests/numbers'
import { askFirst } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { validatePhone } from '@/core/utils/phones'
import { isIos } from '@/platform/look'
import { currentTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { BottomView } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { askToDropNumber } from '../../shared/OutsideNumber'
import { leadsToMenu } from '../routing/routes'
import { useMenus, type MenuAccess } from '../routing/useMenus'
import { useRouteDraft } from '../routing/useRouteDraft'
import { RouteForm } from './RouteForm'
import type { RouteEditorProps } from './useRouteEditor'

export interface PathEditProps extends Pick<RouteEditorProps, 'tn' | 'routeId' | 'menus' | 'limits'> {
  title: string
  /** Within or outside working time. */
  pathType: 'work' | 'other'
  /**
   * The draft starts from it, and leaving compares the draft with it.
   */
  info: TelnumRoute
  /** Gets the changed route when the user leaves. */
  onDataChange: (route: TelnumRoute) => void
}

/** One route of a number that is answered by schedule. It can only be left when it leads somewhere. */
export function PathEdit({ tn, routeId, limits, title, pathType, info, onDataChange, ...props }: PathEditProps) {
  const texts = useTexts()
  const scene = useScene()
  const draft = useRouteDraft(() => info, pathType)
  const menus = useOwnMenus(props.menus)
  const { map } = menus
  // Lets leave put the cursor back into the number field.
  const number = useRef<TextInput>(null)
  useUnsaved()

  useEffect(
    () => analyticsEvent('screen_PathEdit', 'mode', pathType === 'work' ? 'working' : 'non-working'),
    [pathType],
  )

  // Checks the menu, then the outside number, and hands over the route last. Both early exits skip
  // onDataChange, so a route that leads nowhere is dropped and the caller keeps the former one.
  async function leave() {
    const { route } = draft
    const rootId = findRootId(tn, pathType === 'other', routeId)
    // While the menus are unknown, map is empty and this check is passed over.
    if (leadsToMenu(route) && map && !checkInfoIvr(map, rootId)) {
      if (!(await askFirst(emptyMenu()))) return
      // Has to come before closing, since the editor below already holds the changes made here.
      menus.restore()
      return scene.close()
    }
    // A truthy answer from validatePhone stops the route here. A number not yet entered is checked
    // as an empty string.
    if (route.type === 'external' && validatePhone(route.target ?? '')) {
      if (await askToDropNumber()) scene.close()
      else number.current?.focus()
      return
    }
    // An untouched route isn't reported, so merely looking at it changes nothing for the caller.
    if (!isSame(route, info)) onDataChange(route)
    scene.close()
  }

  return (
    <Page
      isForm
      title={title}
      header={{ withShadow: true }}
      back={{ reportedAs: 'PathEdit' }}
      onBack={() => void leave()}
    >
      <CommonTitle>{texts.TELNUMS_SET_PATH}</CommonTitle>
      {isIos && <HorisontalLine leftRightMargin />}
      <RouteForm
        place={pathType}
        tn={tn}
        routeId={routeId}
        draft={draft}
        menus={menus}
        limits={limits}
        numberRef={number}
      />
      <BottomView />
    </Page>
  )
}

/** The menus as this page has them: those of the number's editor below it don't come here by themselves. */
function useOwnMenus(below: MenuAccess): MenuAccess & { restore: () => void } {
  const own = useMenus(below)
  const [first, setFirst] = useState(own.map)
  // Setting state while rendering is fine here because it happens once: as soon as first is
  // filled, the condition is false.
  if (!first && own.map) setFirst(own.map) // the exchange has told them late

  return {
    ...own,
    // The same update runs on both copies, so it should depend on nothing but the map it is given.
    change: update => [own, below].forEach(menus => menus.change(update)),
    take: company => [own, below].forEach(menus => menus.take(company)),
    // Only the copy below is put back, as this page closes right after. Without a first map
    // nothing is done.
    restore: () => first && below.change(() => first),
  }
}

const emptyMenu = () => ({
  icon: { name: 'warning' } as const,
  title: currentTexts.IVR_WARNING_TITLE,
  text: currentTexts.IVR_WARNING_TEXT,
  confirm: currentTexts.GROUP_FILL_TELNUM_BUTTON,
  cancel: currentTexts.IVR_WARNING_EXIT,
})
