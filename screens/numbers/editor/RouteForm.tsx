/*
 * Puts a route together from top to bottom: the incoming call, the choice of its kind and the rows
 * that this kind needs. useRouteEditor makes one editor from the props, and every row below reads
 * the route from it and changes it through it. The kind is worked out anew on each render, so a
 * changed route brings other rows by itself.
 */
import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import { useAppSelector } from '@/core/store/store'
import { SelectRow } from '@/ui/rows/SelectRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { tellBlocked } from '../routing/limits'
import { getCurrentType, listKinds } from '../routing/routeKinds'
import { getIconByType, getTypeName } from '../routing/routeNames'
import { CompanyFax } from './CompanyFax'
import { DutyRows } from './DutyRows'
import { GreetingRow } from './GreetingRow'
import { IncomingCall } from './IncomingCall'
import { MachineRows } from './MachineRows'
import { MenuRows } from './MenuRows'
import { OffTimeMessage } from './OffTimeMessage'
import { TargetRow } from './TargetRow'
import { useRouteEditor, type RouteEditor, type RouteEditorProps } from './useRouteEditor'

interface RouteFormProps extends RouteEditorProps {
  /** The field for the number of somebody on duty. */
  numberRef?: Ref<TextInput>
}

/** Where the calls of a route go, and what callers hear first. */
export function RouteForm({ numberRef, ...props }: RouteFormProps) {
  const editor = useRouteEditor(props)
  const { route, place, limits } = editor
  const withFax = useAppSelector(state => !!state.login.srv?.includes('fax'))
  // Depends on the place as well as on the route, and is used for the icon, the title, the
  // selected item and the rows alike.
  const kind = getCurrentType(route, place)

  // Choosing a kind goes to editor.choose, while a blocked one only gets an explanation from
  // tellBlocked. Opening the list clears the player.
  return (
    <>
      <IncomingCall />
      <SelectRow
        testID="route_kind"
        leftIcon={{ name: kind === 'external' ? 'manager' : getIconByType({ type: kind }) }}
        title={getTypeName(kind) ?? ''}
        value=""
        items={listKinds(place, withFax, limits.blocked)}
        selectedKey={kind}
        onSelect={editor.choose}
        onBlocked={key => tellBlocked(key, place, limits)}
        onOpen={TrackPlayerManager.clear}
        disableBottomLine
      />
      <HorisontalLine large />
      <KindRows editor={editor} kind={kind} numberRef={numberRef} />
    </>
  )
}

/**
 * The kind is passed along and not worked out again, so the rows can't differ from what the list
 * shows as selected.
 */
interface KindRowsProps extends Pick<RouteFormProps, 'numberRef'> {
  editor: RouteEditor
  kind: ReturnType<typeof getCurrentType>
}

/** Some kinds can't be chosen everywhere, but numbers may have them all the same. */
function KindRows({ editor, kind, numberRef }: KindRowsProps) {
  const { place } = editor
  if (kind === 'ivr') return <MenuRows editor={editor} />
  if (kind === 'auto') return <MachineRows editor={editor} />
  // During working time a fax route falls through to null and shows no rows of its own.
  if (kind === 'fax' && place !== 'work') return <CompanyFax />
  if (kind === 'hangup' && place === 'other') return <OffTimeMessage editor={editor} />
  if (kind === 'external' && place === 'other') return <DutyRows editor={editor} numberRef={numberRef} />
  // Catches what the lines above let through, such as 'hangup' or 'external' outside 'other'. It
  // also narrows kind to the two values that TargetRow accepts.
  if (kind !== 'group' && kind !== 'account') return null
  return (
    <>
      <GreetingRow editor={editor} />
      <TargetRow editor={editor} kind={kind} />
    </>
  )
}
