import { Keyboard } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { useAnswer } from '@/core/loading/useAnswer'
import type { CallRecord } from '@/core/requests/history'
import { getInfoMoreSettings } from '@/core/requests/settings'
import { SceneRouter } from '@/core/router'
import { HISTORY_TYPE_INTERNAL } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import type { PressPlace } from '@/platform/press/types'
import type { UniversalRowProps } from '@/ui/rows/universalRowProps'
import { useNewest } from '@/ui/useNewest'
import { callsOf } from './callRows'
import { menuGeneration } from './card/callMenu'
import { getCallInfo } from './getCallInfo'
import { openCallCards } from './openCallCards'
import type { useHistoryPage } from './useHistoryPage'
import type { Names } from './useNames'

type Page = Pick<ReturnType<typeof useHistoryPage>, 'list' | 'filter' | 'reload' | 'loadMore'>

/** Opens what belongs to one call of a page: its card among those of the others, and the menu of its row. */
export function useCallCards(page: HistoryPageType, names: Names, { list, filter, reload, loadMore }: Page) {
  const toCard = useCardMaker(page, names)
  const loadNext = useNewest(loadMore) // the sheet of cards stays open while the list goes on
  const isInternal = page === HISTORY_TYPE_INTERNAL

  function openCard(call: CallRecord) {
    Keyboard.dismiss()
    // The list may have been loaded anew since the tap.
    const listed = callsOf(list.rows)
    const place = listed.findIndex(({ uid }) => uid === call.uid)
    const calls = place < 0 ? [call] : listed
    openCallCards(calls.map(toCard), {
      first: Math.max(0, place),
      filter,
      loadMore: async () => callsOf(await loadNext()).map(toCard),
      onClose: () => filter.onlyFavorite && reload(), // one of them may have been unmarked
    })
  }

  function openMenu(call: CallRecord, { pageY, locationY }: PressPlace, row: UniversalRowProps) {
    const menu = menuGeneration(toCard(call), 'row')
    if (menu.length === 0) return
    amplitudeEvent(isInternal ? ampEvents.HISTORY_CARD_INT_MENU_LONG_TAB : ampEvents.HISTORY_CARD_MENU_LONG_TAB)
    SceneRouter.open('iosDropDown', {
      mainRow: row,
      paddingY: pageY - locationY,
      menu,
    })
  }

  return { openCard: useNewest(openCard), openMenu: useNewest(openMenu) }
}

/** Turns calls into cards, with all that is known of them now. */
export function useCardMaker(page: HistoryPageType, names: Names) {
  const tzo = useAppSelector(state => state.login.tzo)
  const isFullMonthName = useAppSelector(state => state.settings.language === 'hy-AM')
  const around = { page, names, tzo, isFullMonthName, isCallRecordsEnabled: useRecordings() }

  return (call: CallRecord) => getCallInfo(call, around)
}

/** Whether recordings may be heard. Until the exchange has told, one that is there counts as such. */
export function useRecordings() {
  const settings = useAnswer(getInfoMoreSettings(), { isLasting: true }).data
  return !settings || !!settings.srv?.includes('record')
}
