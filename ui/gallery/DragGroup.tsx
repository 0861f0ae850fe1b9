import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { DragList } from '../dragList/DragList'
import { HorisontalLine } from '../surfaces/HorisontalLine'
import { CommonTitle } from '../texts/CommonTitle'
import { P } from '../texts/Typography'

const people = Array.from({ length: 200 }, (_, index) => ({ id: `p${index}`, name: `Employee ${index + 1}` }))

export default function DragGroup() {
  const [data, setData] = useState(people)
  const [changes, setChanges] = useState(0)

  function reorder(next: typeof people) {
    setData(next)
    setChanges(changes + 1)
  }

  return (
    <DragList
      data={data}
      keyOf={person => person.id}
      nameOf={person => person.name}
      onReorder={reorder}
      header={<CommonTitle>{`They ring in this order, changed ${changes} times`}</CommonTitle>}
      footer={<CommonTitle>The end</CommonTitle>}
      renderRow={({ name }, handle) => (
        <>
          <View testID="drag-row" style={styles.row}>
            <View style={styles.texts}>
              <P>{name}</P>
              <P fontSize={12}>Sales</P>
            </View>
            {handle}
          </View>
          <HorisontalLine leftRightMargin />
        </>
      )}
    />
  )
}

const styles = StyleSheet.create({
  row: { minHeight: 75, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  texts: { flex: 1 },
})
