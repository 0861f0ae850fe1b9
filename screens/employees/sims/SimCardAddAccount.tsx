import { useCallback, useMemo } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import { getAvatar } from '@/core/exchange/accountAddress'
import type { AccountRecord } from '@/core/requests/employees'
import { useScene } from '@/core/router/scene'
import { useDomain } from '@/core/store/useDomain'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { StyledInfo } from '@/ui/texts/Typography'
import { chosenFirst } from '../../shared/pickers/chosenFirst'

export interface SimCardAddAccountProps {
  /** Employees without a card, and the holder of this one. */
  data?: readonly AccountRecord[]
  /** The one who is chosen now; empty for none. */
  selectedAcc?: readonly AccountRecord[]
  onPress: (employee: AccountRecord) => void
}

/** Chooses who gets a SIM card. */
export function SimCardAddAccount({ data = [], selectedAcc, onPress }: SimCardAddAccountProps) {
  const texts = useTexts()
  const scene = useScene()
  const domain = useDomain()
  const { rows, isChosen, hasChosen } = useMemo(
    () => chosenFirst(data, loginOf, selectedAcc?.[0]?.l),
    [data, selectedAcc],
  )
  const isOnly = data.length < 2
  const titleOf = useCallback(
    (employee: AccountRecord) =>
      hasChosen && !isChosen(employee) ? texts.SETTINGS_ACCOUNTS_WITHOUT_SIM_CARD : undefined,
    [hasChosen, isChosen, texts],
  )

  function pick(employee: AccountRecord) {
    if (!scene.isOnTop()) return
    analyticsEvent('choose_employee_sim')
    scene.close()
    onPress(employee)
  }

  return (
    <Page
      title={texts.SETTINGS_SIM_CARD_ADD_ACCOUNT}
      list={
        <SearchList
          testID="candidates"
          data={rows}
          keyOf={loginOf}
          textOf={nameOf}
          titleOf={titleOf}
          isPinned={isChosen}
          withoutSearch={isOnly}
          placeholder={texts.SEARCH_NAME_PLACEHOLDER}
          footer={hasChosen && isOnly ? <NobodyElse /> : undefined}
          renderRow={(employee, search, isLast) => (
            <ChoiceRow
              testID={`account_${employee.l}`}
              leftImageUrl={getAvatar(employee.l, domain)}
              title={replaceSpacesWithOne(employee.n)}
              leftSmallText={employee.j}
              searchValue={search}
              isChosen={isChosen(employee)}
              disableBottomLine={isLast}
              onPress={isChosen(employee) ? undefined : () => pick(employee)}
            />
          )}
        />
      }
    />
  )
}

const loginOf = ({ l }: AccountRecord) => l
const nameOf = ({ n }: AccountRecord) => n

function NobodyElse() {
  const texts = useTexts()
  return (
    <>
      <CommonTitle>{texts.SETTINGS_ACCOUNTS_WITHOUT_SIM_CARD}</CommonTitle>
      <StyledPadding>
        <StyledInfo>{texts.SETTINGS_NO_ACCOUNTS_WITHOUT_SIM_CARD}</StyledInfo>
      </StyledPadding>
    </>
  )
}
