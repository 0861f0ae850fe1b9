import { useRef, useState } from 'react'
import { HighlightedText } from '../HighlightedText'
import { Search, type SearchHandle } from '../Search'
import { Example, Examples } from './Example'

const TEXTS = ['Anna Ivanova (sales)', 'Johan-Maria Berg', '+7 (495) 123-45-67']

export default function SearchGroup() {
  const [search, setSearch] = useState('')
  const bar = useRef<SearchHandle>(null)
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
          <HighlightedText key={text} text={text} search={search} isPhone style={{ fontSize: 16, lineHeight: 22 }} />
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
