import { useTexts } from '@/texts/useTexts'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { EditIVRMenu } from '../shared/ivr/EditIVRMenu'
import { GreetingRow } from './GreetingRow'
import { OwnMessageTitle } from './OwnMessageTitle'
import type { RouteEditor } from './useRouteEditor'

/** A voice menu: its message, and what its keys lead to. */
export function MenuRows({ editor }: { editor: RouteEditor }) {
  const texts = useTexts()
  const { place, rootId, routeId, menus } = editor
  const { map, change, company, getTemplateIvr } = menus
  return (
    <>
      {place === 'other' && <OwnMessageTitle editor={editor}>{texts.AM_SMS}</OwnMessageTitle>}
      <GreetingRow editor={editor} disableBottomLine />
      <HorisontalLine large />
      {map && (
        <EditIVRMenu
          data={map}
          name={rootId}
          editIVR={change}
          getTemplateIvr={getTemplateIvr}
          accounts={company.accounts?.users}
          groups={company.groups}
          LevelIVR={1}
          routerIsCustom={routeId !== undefined}
        />
      )}
    </>
  )
}
