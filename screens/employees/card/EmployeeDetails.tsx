import { Fragment } from 'react'
import type { AccountRecord } from '@/core/requests/employees'
import { useAppSelector } from '@/core/store/store'
import { formatAccountName } from '@/core/utils/format'
import { maskPhone } from '@/core/utils/phones'
import { useTexts } from '@/texts/useTexts'
import { linkedIcon } from '@/ui/icons/icons'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { P } from '@/ui/texts/Typography'
import { AvatarImage } from '../avatar/AvatarImage'
import { linkedNumber } from '../sims/simMode'
import { listDetails } from './employeeDetails'

interface EmployeeDetailsProps {
  employee: AccountRecord
  role: string | undefined
  /** The partner sells SIM cards, and the employee's may be shown. */
  hasSim: boolean
  onPicturePress: () => void
}

/** The picture of an employee, and what is known of him. */
export function EmployeeDetails({ employee, role, hasSim, onPicturePress }: EmployeeDetailsProps) {
  const texts = useTexts()
  const subscribers = useAppSelector(state => state.login.subscribers)
  const name = formatAccountName(employee.n)
  const linked = subscribers?.[maskPhone(employee.fsim)] ?? {}

  return (
    <>
      <AvatarImage
        user={employee.l}
        name={employee.n}
        indicator={employee.sip ? 'active' : 'disabled'}
        log={onPicturePress}
      />
      <P
        bold
        role="heading"
        aria-level={2}
        aria-label={employee.sip ? `${name}, ${texts.SPOKEN_CONNECTED}` : undefined}
        testID="employee_name"
        top={14}
        style={centred}
      >
        {name}
      </P>
      <P bottom={14} style={centred}>
        {employee.j}
      </P>
      {listDetails(employee, role, hasSim).map(({ icon, label, value }) => (
        <Fragment key={icon}>
          <HorisontalLine leftRightMargin />
          <UniversalRowPhone
            disableBottomLine
            testID={`employee_${icon}`}
            leftIcon={{ name: icon, color: 'TEXT', size: 30 }}
            leftText={value}
            leftTextLineSettings={wholeText}
            leftMiddleText={icon === 'sim_card' ? [{ text: linkedNumber(linked), icon: linkedIcon }] : undefined}
            leftSmallText={label}
          />
        </Fragment>
      ))}
    </>
  )
}

const wholeText = { numberOfLines: 0 }
const centred = { textAlign: 'center', paddingHorizontal: 20 } as const
