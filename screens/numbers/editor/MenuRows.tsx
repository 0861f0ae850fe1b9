/*
 * Shows a voice menu as its greeting row and the tree of its keys. Both work on the same menus
 * held by the editor: the greeting row changes the message, EditIVRMenu hands back a whole new
 * map.
 */
import { featureConfig } from '@/core/access/featureConfig'
import { bindTemplateIvr } from '@/core/company/voiceMenus'
import { useTexts } from '@/texts/useTexts'
import { FailureView } from '@/ui/pages/FailureView'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { EditIVRMenu } from '../../shared/ivr/EditIVRMenu'
import { GreetingRow } from './GreetingRow'
import { OwnMessageTitle } from './OwnMessageTitle'
import type { RouteEditor } from './useRouteEditor'

/** A voice menu: its message, and what its keys lead to. */
export function MenuRows({ editor }: { editor: RouteEditor }) {
  const texts = useTexts()
  const { tn, place, rootId, routeId, menus } = editor
  // Until the company is known, the empty object leaves accounts and groups undefined instead of
  // throwing.
  const { map, change, company = {} } = menus
  // The failure view needs both a missing map and the ivr feature switched on. Its retry goes on
  // to nothing, because taking the answer already brings the map.
  return (
    <>
      {place === 'other' && <OwnMessageTitle editor={editor}>{texts.AM_SMS}</OwnMessageTitle>}
      <GreetingRow editor={editor} disableBottomLine />
      <HorisontalLine large />
      {map || !featureConfig.ivr ? (
        <EditIVRMenu
          data={map}
          name={rootId}
          editIVR={next => change(() => next)}
          getTemplateIvr={bindTemplateIvr(company, tn)}
          accounts={company.accounts?.users}
          groups={company.groups}
          LevelIVR={1}
          routerIsCustom={routeId !== undefined}
        />
      ) : (
        <FailureView isInList failure="refused" request="ivrs" onRetry={() => void editor.withMenus(() => {})} />
      )}
    </>
  )
}
