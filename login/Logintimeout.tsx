import { useEffect, useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { useBack } from '@/core/router/scene'
import { setLoginTimeout, setLoginUpdate } from '@/core/store/loginActions'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { secondsBetweenDates, formatSmsTimeout } from '@/core/utils/dates'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { MainView } from '@/ui/pages/Layout'
import { useInterval } from './useInterval'

/** Counts down until one may try to sign in again, then makes way for the sign-in. */
export function Logintimeout() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const dispatch = useAppDispatch()
  const end = useAppSelector(state => state.login.logintimeout) ?? 0
  const [now, setNow] = useState(Date.now)
  const secondsLeft = secondsBetweenDates(now, end)
  const isOver = secondsLeft <= 0

  useInterval(() => setNow(Date.now()), isOver ? null : 1000)

  useEffect(() => {
    if (!isOver) return
    dispatch(setLoginTimeout(null))
    dispatch(setLoginUpdate())
  }, [isOver, dispatch])

  useBack(() => {
    dispatch(setLoginTimeout(null))
    return false
  })

  return (
    <MainView>
      <Text role="timer" testID="Logintimeout Count" style={styles.count}>
        {formatSmsTimeout(Math.max(0, secondsLeft))}
      </Text>
      <Text style={styles.text}>{texts.LOGIN_TIMEOUT_TEXT}</Text>
    </MainView>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    count: { ...constants.fontMedium, color: colors.TEXT, fontSize: 60, textAlign: 'center' },
    text: {
      ...constants.fontNormal,
      maxWidth: 275,
      paddingTop: 10,
      paddingBottom: 60,
      color: colors.TEXT,
      fontSize: constants.fonSize16,
      lineHeight: 22,
      textAlign: 'center',
    },
  })
