import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { NothingFound } from '../lists/NothingFound'
import { SearchList } from '../lists/SearchList'
import { Page } from '../pages/Page'
import { ChoiceRow } from '../rows/ChoiceRow'
import { Example, Examples } from './Example'

const employees = ['Anna Berg', 'Anton Ivanov', 'Berta Lind', 'Boris Orlov', 'Clara Ivanova', 'Carl Holm']

const retry = () => {}

export default function SearchListGroup() {
  const [chosen, choose] = useState('Anton Ivanov')
  const list = (names: readonly string[], titleOf?: (name: string) => string) => (
    <SearchList
      data={names}
      keyOf={name => name}
      textOf={name => name}
      titleOf={titleOf}
      isPinned={name => name === chosen}
      extraData={chosen}
      placeholder="Search by name"
      empty={<NothingFound topPadding={-140} bottomPadding={20} />}
      renderRow={(name, _search, isLast) => (
        <ChoiceRow title={name} isChosen={name === chosen} disableBottomLine={isLast} onPress={() => choose(name)} />
      )}
    />
  )

  return (
    <Examples>
      <Example wide title="Under titles; the chosen one stays, whatever is searched">
        <View style={styles.screen}>{list(employees, name => name.slice(0, 1))}</View>
      </Example>
      <Example wide title="Nothing found">
        <View style={styles.screen}>{list([])}</View>
      </Example>
      <Example wide title="Not loaded">
        <View style={styles.screen}>
          <Page
            title="Employees"
            loaded={{ isLoading: false, failure: { ok: false, reason: 'refused' }, reload: retry }}
            list={list(employees)}
          />
        </View>
      </Example>
    </Examples>
  )
}

const styles = StyleSheet.create({ screen: { height: 460, overflow: 'hidden' } })
