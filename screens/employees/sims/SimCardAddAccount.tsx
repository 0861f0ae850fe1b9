import { useMemo } from 'react'
import { analyticsEvent } from '@/core/analytics/events'
import type { AccountRecord } from '@/core/requests/employees'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useDomain } from '@/core/session/useDomain'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { getAvatar } from '@/core/utils/screens'
import { useTexts } from '@/texts/useTexts'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { CommonTitle } from '@/ui/CommonTitle'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { StyledPadding } from '@/ui/Layout'
import { Page } from '@/ui/Page'
import { SearchList } from '@/ui/SearchList'
import { StyledInfo } from '@/ui/Typography'

export interface SimCardAddAccountProps {
  /** Employees without a card, and the holder of this one. */
  data?: readonly AccountRecord[]
  /** The one who is chosen now; empty for none. */
  selectedAcc?: readonly AccountRecord[]
  onPress: (employee: AccountRecord) => void
}

/** Chooses who gets a SIM card. */
export function SimCardAddAccount({ data, selectedAcc, onPress }: SimCardAddAccountProps) {
  const texts = useTexts()
  const scene = useScene()
  const chosen = selectedAcc?.[0]
  const others = useMemo(() => (data ?? []).filter(({ l }) => l !== chosen?.l), [data, chosen])
  const isOnly = !data || data.length < 2

  function pick(employee: AccountRecord) {
    if (scene.id && !SceneRouter.isOnTop(scene.id)) return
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
          data={others}
          keyOf={({ l }) => l}
          textOf={nameOf}
          withoutSearch={isOnly}
          placeholder={texts.SEARCH_NAME_PLACEHOLDER}
          hint={chosen && <Chosen employee={chosen} isOnly={isOnly} />}
          empty={isOnly ? <></> : undefined}
          renderRow={(employee, search) => (
            <Candidate employee={employee} search={search} onPress={() => pick(employee)} />
          )}
        />
      }
    />
  )
}

const nameOf = ({ n }: AccountRecord) => n

function Chosen({ employee, isOnly }: { employee: AccountRecord; isOnly: boolean }) {
  const texts = useTexts()
  return (
    <>
      <Candidate employee={employee} isChosen />
      <HorisontalLine large />
      <CommonTitle>{texts.SETTINGS_ACCOUNTS_WITHOUT_SIM_CARD}</CommonTitle>
      <HorisontalLine leftRightMargin />
      {isOnly && (
        <StyledPadding>
          <StyledInfo>{texts.SETTINGS_NO_ACCOUNTS_WITHOUT_SIM_CARD}</StyledInfo>
        </StyledPadding>
      )}
    </>
  )
}

interface CandidateProps {
  employee: AccountRecord
  search?: string
  isChosen?: boolean
  onPress?: () => void
}

function Candidate({ employee, search, isChosen = false, onPress }: CandidateProps) {
  const domain = useDomain()
  return (
    <ChoiceRow
      testID={`account_${employee.l}`}
      leftImageUrl={getAvatar(employee.l, domain)}
      title={replaceSpacesWithOne(employee.n)}
      leftSmallText={employee.j}
      searchValue={search}
      isChosen={isChosen}
      disableBottomLine={isChosen}
      onPress={onPress}
    />
  )
}
