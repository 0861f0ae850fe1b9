import { Pressable, StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { IconBLK } from '@/ui/icons/IconBLK'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { P } from '@/ui/texts/Typography'
import { useScreenSize } from '@/ui/useScreenSize'
import { editTime } from './editTime'
import { formatSeconds, type WorkingHours } from './schedule'

interface DayTimeEditProps {
  /** Name of the day. */
  title: string
  isWorking: boolean
  hours: WorkingHours
  onToggle: () => void
  /** Changes the start (0) or the end (1) of this day … */
  setTime: (bound: 0 | 1, seconds: number) => void
  /** … or of all working days. */
  setAllTime: (bound: 0 | 1, seconds: number) => void
  testID: string
}

/** The working time of one day, or that it is a day off. */
export function DayTimeEdit(props: DayTimeEditProps) {
  const { title, isWorking, hours, onToggle, setTime, setAllTime, testID } = props
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { fontScale } = useScreenSize()
  const [start, end] = hours

  function edit(bound: 0 | 1) {
    if (isWorking || bound === 1) amplitudeEvent(ampEvents.SETTINGS_PHONE_TIME_ZONES_CHOOSE)
    if (!isWorking) return
    editTime({
      day: title,
      bound,
      seconds: hours[bound],
      onOneDay: seconds => setTime(bound, seconds),
      onAllDays: seconds => setAllTime(bound, seconds),
    })
  }

  return (
    <View style={styles.card}>
      <SwitchPane title={title} value={isWorking} onValueChange={onToggle} testID={testID} />
      <HorisontalLine leftRightMargin={isIos} />
      <View style={[styles.hours, fontScale > 1.5 && styles.stacked]}>
        <Time
          text={`${texts.TIME_FROM.toLowerCase()} ${formatSeconds(start)}`}
          isOff={!isWorking}
          onPress={() => edit(0)}
          testID={`${testID}_start`}
        />
        <View style={styles.divider} />
        <Time
          text={`${texts.DEMO_PERID_INFO_TO} ${formatSeconds(end)}`}
          isOff={!isWorking}
          onPress={() => edit(1)}
          testID={`${testID}_end`}
        />
      </View>
    </View>
  )
}

interface TimeProps {
  text: string
  isOff: boolean
  onPress: () => void
  testID: string
}

function Time({ text, isOff, onPress, testID }: TimeProps) {
  const styles = useStyles(makeStyles)
  return (
    <Pressable
      role={isOff ? undefined : 'button'}
      tabIndex={isOff ? -1 : 0}
      aria-label={text}
      testID={testID}
      onPress={onPress}
      style={({ pressed }) => [styles.time, pressed && !isOff && styles.pressed]}
    >
      <P color={isOff ? 'MIST15' : 'TEXT'} style={styles.text}>
        {text}
      </P>
      <IconBLK name="triangle_down" size={30} color="MIST15" />
    </Pressable>
  )
}

const makeStyles = ({ colors, constants, BigRow }: Theme) =>
  StyleSheet.create({
    card: {
      marginHorizontal: constants.containerPadding,
      marginBottom: constants.contentPadding,
      backgroundColor: BigRow.backgroundColor,
      borderRadius: BigRow.borderRadius,
      ...BigRow.shadow,
    },
    hours: { minHeight: 60, flexDirection: 'row' },
    stacked: { flexDirection: 'column' }, // two big texts don't fit beside each other
    divider: { minWidth: 1, minHeight: 1, backgroundColor: colors.MIST10 },
    time: {
      flexGrow: 1,
      flexBasis: 0,
      minHeight: 60,
      flexDirection: 'row',
      alignItems: 'center',
      paddingLeft: constants.containerPadding,
      paddingRight: 5,
    },
    pressed: { opacity: 0.2 },
    text: { flex: 1 },
  })
