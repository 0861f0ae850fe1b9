import { View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { ChoiceRow } from '@/ui/rows/ChoiceRow'

interface Choice<Key> {
  key: Key
  title: string
  description?: string
}

interface ChoiceScreenProps<Key> {
  title: string
  choices: readonly Choice<Key>[]
  selected: Key
  onSelect: (key: Key) => void
  onSave: () => void
  disabled: boolean
  loading?: boolean
  withTabBar?: boolean
}

/** A setting of which one value can be chosen and saved. */
export function ChoiceScreen<Key extends string>(props: ChoiceScreenProps<Key>) {
  const { title, choices, selected, onSelect, onSave, disabled, loading, withTabBar } = props
  const texts = useTexts()
  return (
    <Page
      hasTabBar={withTabBar}
      title={title}
      back={{ action: 'settings' }}
      button={{ title: texts.SAVE, testID: 'save', disabled, loading, onPress: onSave }}
    >
      <View role="radiogroup" aria-label={title}>
        {choices.map(choice => (
          <ChoiceRow
            key={choice.key}
            title={choice.title}
            leftSmallText={choice.description}
            isChosen={choice.key === selected}
            testID={`choice_${choice.key}`}
            onPress={() => onSelect(choice.key)}
          />
        ))}
      </View>
    </Page>
  )
}
