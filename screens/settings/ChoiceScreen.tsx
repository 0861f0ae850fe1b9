import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import { radioButtonIcon } from '@/theme/markIcons'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { ButtonBLK } from '@/ui/ButtonBLK'
import { LeftBackButton } from '@/ui/LeftBackButton'
import { MainHeader } from '@/ui/MainHeader'
import { MainHeaderWrapper } from '@/ui/MainHeaderWrapper'
import { ScrollViewWrapper } from '@/ui/ScrollViews'
import { UniversalRow } from '@/ui/UniversalRow'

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
  const theme = useTheme()
  const styles = useStyles(makeStyles)

  return (
    <View style={styles.screen}>
      <MainHeaderWrapper
        enableMainHeaderSpace
        mainHeader={<MainHeader title={title} leftIcon={<LeftBackButton action="settings" />} />}
        scrollView={
          <ScrollViewWrapper>
            <View role="radiogroup" aria-label={title}>
              {choices.map(choice => (
                <UniversalRow
                  key={choice.key}
                  role="radio"
                  checked={choice.key === selected}
                  testID={`choice_${choice.key}`}
                  leftText={choice.title}
                  leftSmallText={choice.description}
                  rightIcon={radioButtonIcon(choice.key === selected, theme) ?? undefined}
                  allowDoubleClick
                  onPress={() => onSelect(choice.key)}
                />
              ))}
            </View>
          </ScrollViewWrapper>
        }
      />
      <View style={styles.button}>
        <ButtonBLK
          isDefault
          isHideTabBar={!withTabBar}
          title={texts.SAVE}
          testID="save"
          disabled={disabled}
          loading={loading}
          onPress={onSave}
        />
      </View>
    </View>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    screen: { flex: 1 },
    button: { alignItems: 'center', paddingTop: constants.contentPadding },
  })
