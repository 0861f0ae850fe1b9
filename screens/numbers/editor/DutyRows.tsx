import type { Ref } from 'react'
import type { TextInput } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import { StyledPadding } from '@/ui/pages/Layout'
import { SelectRow } from '@/ui/rows/SelectRow'
import { UniversalH2 } from '@/ui/texts/UniversalH2'
import { OutsideNumber } from '../../shared/OutsideNumber'
import { tellBlocked } from '../routing/limits'
import { listDuties } from '../routing/routeKinds'
import { GreetingRow } from './GreetingRow'
import { TargetRow } from './TargetRow'
import type { RouteEditor } from './useRouteEditor'

interface DutyRowsProps {
  editor: RouteEditor
  numberRef?: Ref<TextInput>
}

/** Somebody on duty answers: in the company, or at a number outside. */
export function DutyRows({ editor, numberRef }: DutyRowsProps) {
  const texts = useTexts()
  const { route, place, limits } = editor
  const duties = listDuties(limits.blocked)
  const duty = duties.find(({ key }) => key === route.type)?.key

  return (
    <>
      <GreetingRow editor={editor} />
      <SelectRow
        testID="route_duty"
        title={texts.ONDUTY}
        items={duties}
        selectedKey={duty}
        rightTextWidth={180}
        onSelect={editor.chooseDuty}
        onBlocked={key => tellBlocked(key, place, limits)}
      />
      {duty === 'external' && <NumberRow editor={editor} numberRef={numberRef} />}
      {(duty === 'group' || duty === 'account') && <TargetRow editor={editor} kind={duty} />}
    </>
  )
}

function NumberRow({ editor: { route, change }, numberRef }: DutyRowsProps) {
  const texts = useTexts()
  return (
    <StyledPadding paddingTop={20}>
      <UniversalH2>{texts.GROUP_TIMEOUT_TELNUM_TITLE}</UniversalH2>
      <OutsideNumber
        ref={numberRef}
        testID="route_number"
        number={route.target ?? ''}
        onChange={target => change({ ...route, target })}
      />
    </StyledPadding>
  )
}
