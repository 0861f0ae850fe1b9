import { Pressable, ScrollView, StyleSheet, Text } from 'react-native'
import { changeLanguage, changePartner, setThemeMode } from '@/core/store/actions'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { getLanguages } from '@/texts/languages'
import { darkThemeAvialiable, themes } from '@/theme/themes'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'

const SCHEMES = ['light', 'dark'] as const

/** Changes the partner, the scheme and the language while one looks at a control. */
export function LookSwitch() {
  const dispatch = useAppDispatch()
  const styles = useStyles(makeStyles)
  const { partner, themeMode, language } = useAppSelector(state => state.settings)

  return (
    <ScrollView horizontal style={styles.bar} contentContainerStyle={styles.choices}>
      {darkThemeAvialiable(partner) &&
        SCHEMES.map(scheme => (
          <Choice
            key={scheme}
            name={scheme}
            isChosen={scheme === themeMode}
            onPress={() => dispatch(setThemeMode(scheme))}
          />
        ))}
      {[...getLanguages(partner).keys()].map(code => (
        <Choice key={code} name={code} isChosen={code === language} onPress={() => dispatch(changeLanguage(code))} />
      ))}
      {['duskvane', ...themes.keys()].map(name => (
        <Choice key={name} name={name} isChosen={name === partner} onPress={() => dispatch(changePartner(name))} />
      ))}
    </ScrollView>
  )
}

function Choice({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) {
  const styles = useStyles(makeStyles)
  return (
    <Pressable role="button" aria-pressed={isChosen} testID={`gallery-look-${name}`} onPress={onPress}>
      <Text style={[styles.choice, isChosen && styles.chosen]}>{name}</Text>
    </Pressable>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    bar: { flexGrow: 0, flexShrink: 0, borderBottomWidth: 1, borderColor: colors.MIST10 },
    choices: { paddingHorizontal: 10 },
    choice: { ...constants.fontNormal, padding: 6, color: colors.TEXT, fontSize: 12 },
    chosen: { ...constants.fontBold, textDecorationLine: 'underline' },
  })
