import { useEffect, useMemo, useRef } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { getTelnums, type TelnumSummary } from '@/core/requests/numbers'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import type { ListHandle } from '@/ui/lists/useListHandle'
import { NoContentScreen } from '@/ui/pages/NoContentScreen'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { isFound } from './isFound'
import { PhoneRow } from './PhoneRow'
import { useOpenPhone } from './useOpenPhone'

export interface PhonesProps {
  /** The number that the list begins at. */
  phone?: string
}

/** The company's telephone numbers, and when each of them is answered. */
export function Phones({ phone }: PhonesProps) {
  const texts = useTexts()
  const answer = useAnswer(getTelnums())
  const telnums = answer.data?.telnums
  const numbers = useMemo(() => telnums && sortByOwner(telnums), [telnums])
  const list = useScrollTo(phone, !!numbers)
  const open = useOpenPhone()

  useOpened('Phones', ampEvents.SETTINGS_PHONES)

  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'Phones')
    void answer.reload()
  }

  const isEmpty = numbers?.length === 0
  return (
    <Page
      hasTabBar
      title={texts.SETTINGS_PHONES}
      back={{ action: 'settings' }}
      header={{ gray: isEmpty }}
      loaded={{ ...answer, data: numbers }}
      log={{ tag: 'Phones', step: 'Phones getTelnums' }}
      placeholder={<SectionListLoading type="twoLineAvatar" placeholder={texts.SEARCH_NUMBER_PLACEHOLDER} />}
      list={
        isEmpty ? (
          <NoContentScreen
            withScrollView
            icon={{ name: 'number' }}
            pageTitle={texts.NO_NUMS}
            mainText={texts.NO_NUMS_MAIN_TEXT}
          />
        ) : (
          <SearchList
            ref={list}
            testID="phones"
            data={numbers ?? []}
            keyOf={({ tn }) => tn}
            isFound={isFound}
            titleOf={({ l }) => (l ? texts.SETTINGS_PHONES_OTHER_NUMBER : texts.SETTINGS_PHONES_MY_NUMBER)}
            placeholder={texts.SEARCH_NUMBER_PLACEHOLDER}
            onSearch={() => amplitudeEvent(ampEvents.SEARCH, { screen: 'Phones' })}
            refreshing={answer.isRefreshing}
            onRefresh={refresh}
            renderRow={(number, search, isLast) => (
              <PhoneRow number={number} search={search} isLast={isLast} onPress={open} />
            )}
          />
        )
      }
    />
  )
}

/** The company's own numbers come first; within each kind the exchange's order stays. */
const sortByOwner = (numbers: readonly TelnumSummary[]) => [
  ...numbers.filter(({ l }) => !l),
  ...numbers.filter(({ l }) => l),
]

/** Brings the list to a number once, when its rows are there. */
function useScrollTo(phone: string | undefined, isLoaded: boolean) {
  const list = useRef<ListHandle>(null)
  useEffect(() => {
    if (!phone || !isLoaded) return
    const soon = setTimeout(() => list.current?.scrollToKey(phone), 10)
    return () => clearTimeout(soon)
  }, [phone, isLoaded])
  return list
}
