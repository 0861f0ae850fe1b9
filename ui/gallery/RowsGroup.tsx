import { useState } from 'react'
import { linkedIcon, type Icon } from '../icons/icons'
import { BigRow } from '../rows/BigRow'
import { UniversalRow } from '../rows/UniversalRow'
import { UniversalRowDouble } from '../rows/UniversalRowDouble'
import { UniversalRowPhone } from '../rows/UniversalRowPhone'
import type { UniversalRowProps } from '../rows/universalRowProps'
import { HorisontalLine, HorisontalLineWithIcon } from '../surfaces/HorisontalLine'
import { P } from '../texts/Typography'
import { ThemeCustomProvider } from '../ThemeCustomProvider'
import { Example, Examples } from './Example'

const next: Icon = { name: 'angle_right', color: 'MIST15' }
const press = () => {}

const rows: Record<string, UniversalRowProps> = {
  'Icon, arrow': { leftText: 'Numbers and schedules', leftIcon: { name: 'number' }, rightIcon: next, onPress: press },
  'Two lines, right texts': {
    leftText: 'Anna Petrova',
    leftSmallText: 'Sales department',
    withArrowOut: true,
    leftIcon: { name: 'call_type_outgoing', color: 'OUTGOING' },
    rightText: '12:30',
    rightTextWidth: 75,
    rightSmallText: '2 min',
    rightIcon: next,
    isStatusOn: true,
    bookmark: true,
    onPress: press,
  },
  Picture: {
    leftText: 'Мария Иванова',
    leftSmallText: 'Администратор',
    leftImageUrl: 'none',
    indicator: 'active',
    rightIcon: next,
    onPress: press,
  },
  Search: { leftText: '+7 (495) 123-45-67', leftSmallText: 'Found: 1234', searchValue: '84951', isPhone: true },
  'Search in both lines': {
    leftText: 'Sales',
    leftSmallText: 'Salsa and sales',
    searchValue: 'sal',
    smallSearch: true,
  },
  'Error note and grey tag': {
    leftText: 'Support',
    extra: { text: 'Nobody takes the calls', isError: true, grayRectangleText: 'Off hours' },
    rightIcon: next,
    onPress: press,
  },
  'Side button': {
    leftText: 'Greeting',
    rightIcon: next,
    touchButton: { name: 'player_play', accessibilityLabel: 'Play', method: press },
    onPress: press,
  },
  'Selected, edge to edge': { leftText: 'Monday', selected: true, disableWhiteSpace: true, onPress: press },
  'Long texts': {
    leftText: 'Круглосуточная техническая поддержка корпоративных клиентов',
    leftSmallText: 'Отвечает каждый день, кроме праздников, до двадцати двух часов',
    leftIcon: { name: 'number' },
    rightText: 'Включено',
    rightTextWidth: 90,
    rightIcon: next,
    onPress: press,
  },
  News: { leftText: 'New statistics', leftSmallText: 'Now with charts', isNews: true, rightIcon: next, onPress: press },
}

export default function RowsGroup() {
  return (
    <Examples>
      <Example wide title="Presses: a double tap counts once">
        <Counter />
      </Example>
      {Object.entries(rows).map(([title, row]) => (
        <Example wide key={title} title={title}>
          <UniversalRow {...row} />
        </Example>
      ))}
      <Example wide title="Changed by its surroundings">
        <ThemeCustomProvider customStyles={{ UniversalRow: { textColor: '#f62434', justifyContent: 'center' } }}>
          <UniversalRow leftText="Delete" onPress={press} disableBottomLine />
        </ThemeCustomProvider>
      </Example>
      <Example title="Card">
        <BigRow leftText="Sales" leftSmallText="5 employees" rightIcon={next} onPress={press} />
      </Example>
      <Example wide title="Phone row">
        <UniversalRowPhone
          leftIcon={{ name: 'number' }}
          leftText="+7 (495) 123-45-67"
          leftMiddleText={['Main number', { text: '+7 (900) 765-43-21', icon: linkedIcon }]}
          leftSmallText="Moscow"
          rightIcon={next}
          onPress={press}
        />
        <UniversalRowPhone leftText="+7 (495) 123-45-67" leftMiddleText={['495 in the middle']} searchValue="495" />
      </Example>
      <Example wide title="Two halves">
        <UniversalRowDouble
          leftIcon={{ name: 'waiting' }}
          leftText="0:12"
          leftSmallText="Waiting"
          rightText="1:05:00"
          rightSmallText="Duration"
        />
      </Example>
      <Example title="Lines">
        <HorisontalLine marginBottom={20} />
        <HorisontalLine large marginBottom={20} />
        <HorisontalLineWithIcon icon={{ name: 'arrow_down' }} />
      </Example>
    </Examples>
  )
}

function Counter() {
  const [count, setCount] = useState(0)
  const [checked, setChecked] = useState(false)
  return (
    <>
      <UniversalRow leftText="Open" rightText={count} onPress={() => setCount(count + 1)} testID="row" />
      <UniversalRow
        leftText="Choose"
        checked={checked}
        rightIcon={{ name: checked ? 'radio_bttn_selected' : 'radio_bttn_unselected' }}
        onPress={() => setChecked(!checked)}
      />
      <P left={16}>Opened {count} times</P>
    </>
  )
}
