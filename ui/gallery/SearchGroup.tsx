import { useRef, useState } from 'react'
import { useTheme } from '@/theme/useTheme'
import { HighlightedText } from '../HighlightedText'
import { Search, type SearchHandle } from '../Search'
import { Example, Examples } from './Example'

const TEXTS = ['Anna Ivanova (sales)', 'Johan-Maria Berg', '+7 (495) 123-45-67']

export default function SearchGroup() {
  const [search, setSearch] = useState('')
  const bar = useRef<SearchHandle>(null)
  const { colors } = useTheme()
  const font = { color: colors.TEXT, fontSize: 16, lineHeight: 22 }
  return (
    <Examples>
      <Example title="Finds as you type">
        <Search
          ref={bar}
          placeholder="Search by name or number"
          handleSearchChange={setSearch}
          cleanSearch={() => setSearch('')}
        />
        {TEXTS.map(text => (
          <HighlightedText key={text} text={text} search={search} isPhone style={font} />
        ))}
      </Example>
      <Example title="Loading">
        <Search value="Anna" isLoading testID="search-loading" />
      </Example>
      <Example title="Not editable">
        <Search placeholder="Search by name" editable={false} testID="search-off" />
      </Example>
    </Examples>
  )
}
