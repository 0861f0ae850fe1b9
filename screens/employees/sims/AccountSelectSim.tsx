import { useEffect, useState, type ReactElement } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { useScene } from '@/core/router/scene'
import type { SignedInAccount } from '@/core/store/slices/login'
import type { ShortEntry } from '@/core/utils/collections'
import { maskPhone } from '@/core/utils/phones'
import { useTexts } from '@/texts/useTexts'
import { radioButtonIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { linkedIcon } from '@/ui/icons/icons'
import { SearchList } from '@/ui/lists/SearchList'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { hasDigits, linkedNumber } from './simMode'

export interface AccountSelectSimProps {
  /** The cards to offer: the employee's own first, then the free ones. `value` is the number as people read it. */
  data?: readonly ShortEntry[]
  /** The number that is chosen now; "" for none. */
  selectedVar: string
  /** Gets the chosen number, or "" for no card; leaving the picker hands nothing back. */
  selectedMethod: (number: string) => void
  /** Shown when there is no card to offer. */
  component: ReactElement
  isAddNewUser: boolean
  /** The numbers that lead to the cards, by the cards' digits. */
  subscribers?: SignedInAccount['subscribers']
}

/** Chooses the SIM card of an employee while he is being edited. */
export function AccountSelectSim(props: AccountSelectSimProps) {
  const { data = [], selectedVar, selectedMethod, component, isAddNewUser, subscribers = {} } = props
  const texts = useTexts()
  const scene = useScene()
  const [selected, select] = useState(selectedVar)
  const hasCards = data.length > 0

  useEffect(() => {
    if (hasCards) analyticsEvent('screen_AccountSelectSim', 'scene', isAddNewUser ? 'add' : 'edit')
  }, [hasCards, isAddNewUser])

  function choose(number: string) {
    if (!scene.isOnTop()) return
    const kind = number === '' ? 'without_sim' : number === selected ? 'old_number' : 'new_number'
    analyticsEvent('choose_sim', 'value', kind)
    select(number)
    selectedMethod(number)
    scene.close()
  }

  if (!hasCards) {
    return (
      <Page title={texts.SIM_CARD_SMALL} header={{ gray: true }}>
        {component}
      </Page>
    )
  }
  return (
    <Page
      title={texts.SIM_CARD_SMALL}
      list={
        <SearchList
          testID="free_sims"
          data={data}
          keyOf={({ key }) => key}
          isFound={isFound}
          placeholder={texts.SEARCH_NUMBER_PLACEHOLDER}
          keyboardType="numeric"
          extraData={selected}
          header={
            <ChoiceRow
              testID="without_sim"
              title={texts.ACCOUNT_WITHOUT_SIM}
              isChosen={selected === ''}
              onPress={() => choose('')}
            />
          }
          hint={<CommonTitle>{texts.ACCOUNT_FREE_SIM}</CommonTitle>}
          renderRow={({ value }, search) => (
            <Card
              number={value}
              linked={linkedNumber(subscribers[maskPhone(value)] ?? {})}
              search={search}
              isChosen={value === selected}
              onPress={() => choose(value)}
            />
          )}
        />
      }
    />
  )
}

const isFound = ({ value }: ShortEntry, search: string) => hasDigits(value, search)

interface CardProps {
  number: string
  linked?: string
  search: string
  isChosen: boolean
  onPress: () => void
}

function Card({ number, linked, search, isChosen, onPress }: CardProps) {
  const theme = useTheme()
  return (
    <UniversalRowPhone
      testID={`sim_${maskPhone(number)}`}
      role="radio"
      checked={isChosen}
      leftText={number}
      leftMiddleText={[{ text: linked, icon: linkedIcon }]}
      searchValue={search}
      isPhone
      rightIcon={radioButtonIcon(isChosen, theme) ?? undefined}
      onPress={onPress}
    />
  )
}
