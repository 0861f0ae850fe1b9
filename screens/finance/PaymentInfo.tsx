import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { useToday } from '@/core/loading/useToday'
import type { TariffResponse } from '@/core/requests/finance'
import { useAppSelector } from '@/core/store/store'
import { russianDeclension } from '@/core/utils/format'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { Spacer, ViewCard } from '@/ui/pages/Layout'
import { processSpacer } from '@/ui/popups/processSpacer'
import { GradientHeader } from '@/ui/texts/GradientHeader'
import { P } from '@/ui/texts/Typography'
import { ThemeCustomProvider } from '@/ui/ThemeCustomProvider'
import { countDaysKept, findPaymentDay } from './paymentDates'

type Status = TariffResponse['s']

/** Whether the company has paid, and until when its exchange works. */
export function PaymentInfo({ status }: { status: Status }) {
  switch (status.state) {
    case 'demo':
      return <DemoPeriod status={status} />
    case 'commercial':
      return <NextPayment status={status} />
    case 'frozen':
      return <SwitchedOff status={status} />
    case 'blocked':
      return <Blocked />
    default:
      return null
  }
}

const report = (place: string) => () => analyticsEvent('click_tariff', 'place', place)

/** It does nothing but tell that it was pressed. */
const Banner = ({ place, children }: { place: string; children: ReactNode }) => (
  <Pressable accessible={false} tabIndex={-1} testID={`payment_${place}`} onPress={report(place)}>
    {children}
  </Pressable>
)

function DemoPeriod({ status }: { status: Status }) {
  const texts = useTexts()
  const { constants } = useTheme()
  const tzo = useAppSelector(state => state.login.tzo)
  const day = findPaymentDay(status, tzo)
  return (
    <Banner place="demo">
      <ViewCard leftRightMargin marginTop={constants.contentPadding} marginBottom={0}>
        {processSpacer(texts.DEMO_PERID_INFO_ONE)}
        {day && (
          <>
            <Spacer />
            <P bold>{`${texts.DEMO_PERID_INFO_TO} ${day}`}</P>
          </>
        )}
        <Spacer />
        {processSpacer(texts.DEMO_PERID_INFO_TWO)}
      </ViewCard>
    </Banner>
  )
}

function NextPayment({ status }: { status: Status }) {
  const texts = useTexts()
  const { colors, constants } = useTheme()
  const tzo = useAppSelector(state => state.login.tzo)
  const day = findPaymentDay(status, tzo)
  if (!day) return null
  return (
    <ThemeCustomProvider customStyles={{ GradientHeader: { colorFrom: colors.MIST5, colorTo: colors.MIST5 } }}>
      <View testID="payment_data" style={{ paddingHorizontal: constants.containerPadding }}>
        <GradientHeader
          text={texts.SUBSCRIPTION_FEES_DATE}
          boldText={day}
          alignLeft
          disableLeftRightPadding
          paddingTop={constants.contentPadding + 5}
          log={report('data')}
        />
      </View>
    </ThemeCustomProvider>
  )
}

function SwitchedOff({ status }: { status: Status }) {
  const texts = useTexts()
  const today = useToday()
  const tzo = useAppSelector(state => state.login.tzo)
  const days = countDaysKept(status, tzo, today)
  const text = days === undefined ? '' : `${texts.DATA_SAVED_INFO} ${days} ${russianDeclension(texts.daysTitles, days)}`
  return <Alarm place="frozen" title={texts.SERVICE_TURNED_OFF} text={text} />
}

function Blocked() {
  const texts = useTexts()
  return <Alarm place="blocked" title={texts.SERVICE_IS_BLOCKED} text={texts.NO_MANY} />
}

function Alarm({ place, title, text }: { place: string; title: string; text: string }) {
  const styles = useStyles(makeStyles)
  return (
    <Banner place={place}>
      <View style={styles.alarm}>
        <P bold color="WHITE" bottom={text ? 10 : 0}>
          {title}
        </P>
        {!!text && <P color="WHITE">{text}</P>}
      </View>
    </Banner>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    alarm: {
      marginTop: constants.contentPadding,
      marginHorizontal: constants.containerPadding,
      paddingVertical: constants.contentPadding,
      paddingHorizontal: constants.containerPadding,
      borderRadius: constants.borderRadiusLarge,
      backgroundColor: colors.MISSED,
    },
  })
