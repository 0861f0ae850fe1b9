import type { HistoryCallType, HistoryInterval } from '@/core/filters/historyFilters'
import { SceneRouter } from '@/core/router'
import { setFilterAndSearchHistoryBy, setHistoryType } from '@/core/store/boundActions'
import { HISTORY_TYPE_EXTERNAL } from '@/core/store/actionTypes'

/** Leads from a figure to the company's calls that it counts: whatever the history was filtered by before is gone. */
export function openCalls(type: HistoryCallType, period: HistoryInterval) {
  setHistoryType(HISTORY_TYPE_EXTERNAL)
  setFilterAndSearchHistoryBy(null, type, period)
  SceneRouter.jump('history')
}
