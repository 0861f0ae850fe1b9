import { useState } from 'react'
import { useTheme } from '@/theme/useTheme'
import { Search } from '../fields/Search'
import { HighlightedText } from '../texts/HighlightedText'
import { P } from '../texts/Typography'
import { Example, Examples } from './Example'

const TEXTS = ['Anna Ivanova (sales)', 'Johan-Maria Berg', '+7 (495) 123-45-67']

export default function SearchGroup() {
  const [typed, setTyped] = useState('')
  const [searched, setSearched] = useState('')
  const { colors } = useTheme()
  const font = { color: colors.TEXT, fontSize: 16, lineHeight: 22 }
  return (
    <Examples>
      <Example title="Finds as you type">
        <Search
          placeholder="Search by name or number"
          handleSearchChange={setTyped}
          onSearch={setSearched}
          cleanSearch={() => setSearched('')}
        />
        {TEXTS.map(text => (
          <HighlightedText key={text} text={text} search={typed} isPhone style={font} />
        ))}
        <P testID="searched" top={10}>
          Searched: {searched}
        </P>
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
