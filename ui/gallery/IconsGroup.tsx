import { ScrollView, StyleSheet, View } from 'react-native'
import type { IconName } from '@/assets/icon_sets/names'
import { IconBLK } from '../icons/IconBLK'
import { useIconSet } from '../icons/iconSet'
import { IconWithAddition } from '../icons/IconWithAddition'
import { SerialIcons } from '../icons/SerialIcons'
import { P } from '../texts/Typography'
import { Example } from './Example'

const layers = [
  { name: 'need_to_buy', color: 'MAIN' },
  { name: 'need_to_buy1', color: 'WHITE' },
] as const

export default function IconsGroup() {
  const names = Object.keys(useIconSet().icons) as IconName[]
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <Example title="With badges">
        <View style={styles.row}>
          <IconWithAddition mainIcon={{ name: 'number_off' }} addition="switcher" />
          <IconWithAddition mainIcon={{ name: 'internet' }} addition="error" />
          <IconWithAddition mainIcon={{ name: 'department_big' }} addition="delete" />
        </View>
      </Example>
      <Example title="In layers, in sizes of their own, mirrored, invisible">
        <View style={styles.row}>
          <SerialIcons size={30} icons={[...layers]} />
          <IconBLK name="speed_x_1_25" size={{ width: 45, height: 24 }} />
          <IconBLK name="emotional_small" size={{ width: 12, height: 16 }} />
          <IconBLK name="grade" size={{ width: 12, height: 16 }} />
          <IconBLK name="linked" size={{ width: 12, height: 16 }} />
          <IconBLK name="call_arrow_left_android" size={15} />
          <IconBLK name="call_arrow_right_ios" size={15} />
          <IconBLK name="clear_big" size={18} />
          <IconBLK name="triangle_up_big" size={{ width: 12, height: 5 }} />
          <IconBLK name="bg_wave_lf" size={{ width: 9, height: 46 }} />
          <IconBLK name="bg_wave_rt" size={{ width: 9, height: 46 }} />
          <IconBLK name="arrow_down" isInverted />
          <IconBLK name="sorting" mirrorY />
          <IconBLK name="star" color="transparent" />
        </View>
      </Example>
      <Example title={`${names.length} icons of the set, at 24 and 30 points`}>
        <View style={styles.icons}>
          {names.map(name => (
            <View key={name} style={styles.icon}>
              <View style={styles.pair}>
                <IconBLK name={name} size={24} />
                <IconBLK name={name} size={30} />
              </View>
              <P fontSize={9} lineHeight={11} style={styles.name}>
                {name.replaceAll('_', '_\u200b')}
              </P>
            </View>
          ))}
        </View>
      </Example>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { gap: 24, paddingVertical: 12 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  icons: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 12 },
  icon: { width: '25%', alignItems: 'center' },
  pair: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  name: { textAlign: 'center' },
})
