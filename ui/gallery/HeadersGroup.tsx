import { StyleSheet, View } from 'react-native'
import { TouchableIcon } from '../icons/TouchableIcon'
import { LeftBackButton } from '../pages/LeftBackButton'
import { MainHeader, type MainHeaderProps } from '../pages/MainHeader'
import { MainHeaderWrapper } from '../pages/MainHeaderWrapper'
import { NavButton } from '../pages/NavButton'
import { ScrollViewWrapper } from '../pages/ScrollViews'
import { UniversalRow } from '../rows/UniversalRow'
import { Example, Examples } from './Example'

const back = <LeftBackButton />
const add = <NavButton right icon={{ name: 'plus' }} accessibilityLabel="Add" />

const headers: Record<string, MainHeaderProps> = {
  'Back and an icon': { title: 'Employees', leftIcon: back, rightIcon: add },
  'Two words': {
    title: 'Working hours',
    leftIcon: <LeftBackButton title="Cancel" />,
    rightIcon: <NavButton right title="Save" />,
  },
  'Long title, disabled buttons': {
    title: 'Departments and numbers with missed calls',
    leftIcon: <LeftBackButton disabled />,
    rightIcon: <NavButton right title="Save" disabled isOpacity />,
  },
  'Lines under the title': { title: '+7 (495) 123-45-67', subtitle: ['Main', { text: 'Moscow' }], leftIcon: back },
  'Grey, with a shadow': { title: 'Schedule', gray: true, withShadow: true, leftIcon: back },
  Large: { title: 'History', large: true, rightIcon: add },
}

export default function HeadersGroup() {
  return (
    <Examples>
      {Object.entries(headers).map(([title, header]) => (
        <Example wide key={title} title={title}>
          <View style={styles.header}>
            <MainHeader {...header} />
          </View>
        </Example>
      ))}
      <Example wide title="Over scrolling content">
        <View style={styles.screen}>
          <MainHeaderWrapper
            enableMainHeaderSpace
            mainHeader={<MainHeader title="Numbers" leftIcon={back} />}
            scrollView={
              <ScrollViewWrapper>
                {Array.from({ length: 20 }, (_, index) => (
                  <UniversalRow key={index} leftText={`Number ${index + 1}`} rightText="on" onPress={() => {}} />
                ))}
              </ScrollViewWrapper>
            }
          />
        </View>
      </Example>
      <Example title="Icon buttons">
        <View style={styles.icons}>
          <TouchableIcon name="more" size={30} accessibilityLabel="More" />
          <TouchableIcon name="more" size={30} accessibilityLabel="More" disabled />
        </View>
      </Example>
    </Examples>
  )
}

const styles = StyleSheet.create({
  header: { height: 70 },
  screen: { height: 300, overflow: 'hidden' },
  icons: { flexDirection: 'row', gap: 10 },
})
