import { StyleSheet, View } from 'react-native'
import { changeLanguage, changePartner } from '@/core/store/actions'
import { setLoginUpdate } from '@/core/store/loginActions'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { radioButtonIcon } from '@/theme/markIcons'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { LeftBackButton } from '@/ui/pages/LeftBackButton'
import { MainHeader } from '@/ui/pages/MainHeader'
import { MainHeaderWrapper } from '@/ui/pages/MainHeaderWrapper'
import { RefreshScrollView } from '@/ui/pages/ScrollViews'
import { UniversalRow } from '@/ui/rows/UniversalRow'

const partners = [
  'brimlark',
  'duskvane',
  'harvik',
  'pomira',
  'fennick',
  'ulvara',
  'crestwan',
  'sorvenet',
  'torvik',
  'glenmoor',
  'ombrel',
  'tessaro',
  'sarnel',
  'lumo',
  'rivomark',
  'azmeri',
]

/** For builds made to look at every partner's texts and colours. */
export function ChangeTheme() {
  const texts = useTexts()
  const theme = useTheme()
  const styles = useStyles(makeStyles)
  const dispatch = useAppDispatch()
  const current = useAppSelector(state => state.settings.partner)

  function choose(partner: string) {
    if (partner !== current) {
      dispatch(changePartner(partner))
      dispatch(changeLanguage(null))
    }
    dispatch(setLoginUpdate()) // leads back to the sign-in
  }

  const rows = partners.map(partner => (
    <UniversalRow
      key={partner}
      role="radio"
      checked={partner === current}
      leftText={partner}
      rightIcon={radioButtonIcon(partner === current, theme) ?? undefined}
      testID={`partner_${partner}`}
      onPress={() => choose(partner)}
    />
  ))
  return (
    <View style={styles.page}>
      <MainHeaderWrapper
        mainHeader={<MainHeader title={texts.CHANGE_THEME} leftIcon={<LeftBackButton />} />}
        scrollView={<RefreshScrollView testID="ChangeTheme View">{rows}</RefreshScrollView>}
      />
    </View>
  )
}

const makeStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.BACKGROUND } })
