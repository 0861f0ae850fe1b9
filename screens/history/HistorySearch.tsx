import { memo, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import { TEMPLATES, type Template } from '@/core/config/constants'
import { HISTORY_TYPE_INTERNAL, HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import type { HistoryPageType } from '@/core/store/slices/history'
import { useAppSelector } from '@/core/store/store'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { Search } from '@/ui/fields/Search'
import { StyledPadding } from '@/ui/pages/Layout'
import { useScreenSize } from '@/ui/useScreenSize'
import { searchCalls } from './pageFilter'

interface HistorySearchProps {
  page: HistoryPageType
  searchQuery: string | null
  template: Template
}

export const HistorySearch = memo(function HistorySearch({ page, searchQuery, template }: HistorySearchProps) {
  const texts = useTexts()
  const placeholder = usePlaceholder(page)
  // A search may come from elsewhere, a call's card for instance. Only then does the field begin anew with its text.
  const [field, setField] = useState({ query: searchQuery, number: 0 })
  if (field.query !== searchQuery) setField({ query: searchQuery, number: field.number + 1 })

  const [isTyped, setTyped] = useState(false)

  function search(text: string | null) {
    if (text === searchQuery) return
    setField({ ...field, query: text })
    searchCalls(page, text)
  }

  return (
    <StyledPadding>
      <Search
        key={field.number}
        testID="history_search"
        placeholder={texts[placeholder]}
        value={searchQuery ?? ''}
        // There is nothing to search in a period without calls; but nobody is stopped in the middle of a word.
        editable={isTyped || !!searchQuery || template === TEMPLATES.HISTORY || template === TEMPLATES.LOADING}
        isLoading={template === TEMPLATES.LOADING}
        marginBottom={16}
        handleSearchChange={text => setTyped(!!text)}
        cleanSearch={() => search(null)}
        onSearch={text => {
          analyticsEvent('search_history', 'value', text)
          amplitudeEvent(ampEvents.SEARCH, { screen: 'History' })
          search(text || null)
        }}
      />
    </StyledPadding>
  )
})

function usePlaceholder(page: HistoryPageType): TextKey {
  const role = useAppSelector(state => state.login.role)
  const { isSmallScreen } = useScreenSize()
  if (role === 'r') return 'HISTORY_SEARCH_PLACEHOLDER_RESTRICTED'
  if (page === HISTORY_TYPE_INTERNAL) return 'SETTINGS_ACCOUNTS_PLACEHOLDER_NAME'
  if (page === HISTORY_TYPE_MY_CALLS) return 'HISTORY_TYPE_MY_CALLS_PLACEHOLDER'
  return isSmallScreen ? 'HISTORY_SEARCH_PLACEHOLDER' : 'HISTORY_SEARCH_PLACEHOLDER_FULL'
}
