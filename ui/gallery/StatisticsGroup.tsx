import { useState } from 'react'
import { StatisticEmployeeBlock } from '../statistic/StatisticEmployeeBlock'
import { StatisticNavigator } from '../statistic/StatisticNavigator'
import { Example, Examples } from './Example'

const anna = { userName: 'Anna Meier', account: 'admin@company.example', userAccount: 'anna', incomingDuration: 3600 }

export default function StatisticsGroup() {
  const [selected, select] = useState(0)
  return (
    <Examples>
      <Example wide title="A switch between two views">
        <StatisticNavigator
          titles={['Calls', 'Talk time']}
          selected={selected}
          onPress1={() => select(0)}
          onPress2={() => select(1)}
        />
      </Example>
      <Example wide title="An employee's share of incoming and outgoing calls">
        <StatisticEmployeeBlock
          {...anna}
          incomingCount={1203}
          outgoingCount={401}
          outgoingDuration={3601}
          countDuration={selected === 0 ? 'DASHBOARD_COUNT' : 'DASHBOARD_DURATION'}
        />
      </Example>
      <Example wide title="One without calls">
        <StatisticEmployeeBlock
          {...anna}
          incomingCount={0}
          outgoingCount={0}
          outgoingDuration={0}
          countDuration="DASHBOARD_COUNT"
          disableTopLine
        />
      </Example>
    </Examples>
  )
}
