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
  const kind = getCurrentType(route, place)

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
      {place === 'other' ? (
        <OtherRows editor={editor} kind={kind} numberRef={numberRef} />
      ) : (
        <WorkRows editor={editor} kind={kind} />
      )}
    </>
  )
}

interface RowsProps {
  editor: RouteEditor
  kind: ReturnType<typeof getCurrentType>
}

function WorkRows({ editor, kind }: RowsProps) {
  if (kind === 'group' || kind === 'account') {
    return (
      <>
        <GreetingRow editor={editor} />
        <TargetRow editor={editor} kind={kind} />
      </>
    )
  }
  if (kind === 'ivr') return <MenuRows editor={editor} />
  if (kind === 'auto') return <MachineRows editor={editor} />
  return kind === 'fax' && editor.place === '24' ? <CompanyFax /> : null
}

function OtherRows({ editor, kind, numberRef }: RowsProps & Pick<RouteFormProps, 'numberRef'>) {
  switch (kind) {
    case 'auto':
      return <MachineRows editor={editor} />
    case 'ivr':
      return <MenuRows editor={editor} />
    case 'hangup':
      return <OffTimeMessage editor={editor} />
    case 'fax':
      return <CompanyFax />
    case 'external':
      return <DutyRows editor={editor} numberRef={numberRef} />
    default:
      return null
  }
}
