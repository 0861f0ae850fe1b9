import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { getSim, type SimRecord } from '@/core/requests/sims'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { SearchList } from '@/ui/lists/SearchList'
import { Page } from '@/ui/pages/Page'
import { SectionListLoading } from '@/ui/pages/Skeletons'
import { cardNumber, hasDigits, linkedNumber } from './simMode'
import { SimRow } from './SimRow'
import { useSimCheck } from './useSimCheck'

/** The company's SIM cards, and whom they serve. */
export function SimCards() {
  const texts = useTexts()
  const answer = useAnswer(getSim())
  const cards = answer.data?.sims
  const checkSim = useSimCheck()

  useOpened('Settings SimCards', ampEvents.SETTINGS_SIM_CARDS)

  async function open(card: SimRecord) {
    if (!(await checkSim(card.tn))) return
    SceneRouter.open('simCard', { title: cardNumber(card), phone: card.tn, abc: linkedNumber(card) })
  }

  function refresh() {
    analyticsEvent('pull_to_refresh', 'screen', 'SimCards')
    void answer.reload()
  }

  return (
    <Page
      hasTabBar
      title={texts.SETTINGS_SIM_CARD}
      back={{ action: 'settings' }}
      loaded={{ ...answer, data: cards }}
      log={{ tag: 'SimCards', step: 'SimCards getSim' }}
      placeholder={
        <SectionListLoading withoutSectionHeader type="twoLineAvatar" placeholder={texts.SEARCH_NUMBER_PLACEHOLDER} />
      }
      list={
        <SearchList
          testID="sims"
          data={cards ?? []}
          keyOf={({ tn }) => tn}
          isFound={isFound}
          placeholder={texts.SEARCH_NUMBER_PLACEHOLDER}
          keyboardType="numeric"
          onSearch={() => amplitudeEvent(ampEvents.SEARCH, { screen: 'SimCards' })}
          refreshing={answer.isRefreshing}
          onRefresh={refresh}
          renderRow={(card, search) => <SimRow card={card} search={search} onPress={() => open(card)} />}
        />
      }
    />
  )
}

const isFound = ({ tn }: SimRecord, search: string) => hasDigits(tn, search)
