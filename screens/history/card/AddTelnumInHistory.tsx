import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { AddTelnum } from '@/ui/AddTelnum'
import { SpaceForMainHeader } from '@/ui/Layout'
import { LeftBackButton } from '@/ui/LeftBackButton'
import { LoadingWait } from '@/ui/LoadingWait'
import { MainHeader } from '@/ui/MainHeader'
import { useBlackList } from './useBlackList'

export interface AddTelnumInHistoryProps {
  /** Digits of the number to block. */
  telnum: string
}

/** Puts a caller on the black list. */
export function AddTelnumInHistory({ telnum }: AddTelnumInHistoryProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const { telnums, isSaving, add } = useBlackList()

  if (telnums) {
    return (
      <AddTelnum
        headerTitle={texts.HISTORY_ADD_BLACK_LIST_TITLE}
        newTelnum={telnum}
        telnums={telnums}
        isSaving={isSaving}
        add={add}
        cancelLog={() => amplitudeEvent(ampEvents.BLACK_LIST_CANCEL_FROM_HISTORY)}
      />
    )
  }
  return (
    <View style={styles.page}>
      <SpaceForMainHeader />
      <LoadingWait />
      <MainHeader title={texts.HISTORY_ADD_BLACK_LIST_TITLE} leftIcon={<LeftBackButton title={texts.CANCEL} />} />
    </View>
  )
}

const makeStyles = ({ colors }: Theme) => StyleSheet.create({ page: { flex: 1, backgroundColor: colors.BACKGROUND } })
