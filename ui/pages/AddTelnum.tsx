/*
 * Keeps a draft of a number and a reason, and passes it to add only when checkTelnum accepts the
 * number. Each edit clears the error and stores the masked text; leaving the field and submitting
 * both bring the number into its final form and check it against the given entries. The error
 * blocks the button until the next edit. Saving belongs to the owner, who reports it through
 * isSaving.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { analyticsEvent } from '@/core/analytics/events'
import { checkTelnum, MAX_MESSAGE_LENGTH } from '@/core/company/blackList'
import { useUnsaved } from '@/core/form/unsaved'
import type { BlackListEntries } from '@/core/requests/history'
import { useBack } from '@/core/router/scene'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { checkPhoneLength, maskBlackList, phoneWithRangeMask, readTypedNumber } from '@/core/utils/phones'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK } from '../buttons/ButtonBLK'
import { Input } from '../fields/Input'
import { MultilineInput } from '../fields/MultilineInput'
import { InfoLabel, StyledInfo } from '../texts/Typography'
import { UniversalH2 } from '../texts/UniversalH2'
import { KeyboardScrollWrapper } from './KeyboardScrollWrapper'
import { SpaceForMainHeader } from './Layout'
import { LeftBackButton } from './LeftBackButton'
import { MainHeader } from './MainHeader'

interface AddTelnumProps {
  /** Takes the entry: its digits, for a range with "*" behind them, and the reason on one line. It also leaves the form. */
  add: (telnum: string, reason: string) => void
  /** The number that the form starts with. */
  newTelnum?: string
  /** The black list as it is. */
  telnums?: BlackListEntries
  /** The entry is being saved. */
  isSaving?: boolean
  cancelLog?: () => void
  headerTitle?: string
}

/** The form for one number, or a range of numbers, of the black list. */
export function AddTelnum({ add, newTelnum = '', telnums, isSaving, cancelLog, headerTitle }: AddTelnumProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const [telnum, setTelnum] = useState(newTelnum)
  const [reason, setReason] = useState('')
  // An empty string means that there is none; anything else also disables the button.
  const [error, setError] = useState('')
  // Compared with the starting number, so typing a change and taking it back leaves nothing
  // unsaved.
  useUnsaved(telnum !== newTelnum || reason !== '')
  useBack(() => !!isSaving) // whoever has left isn't told when it fails

  // Runs when the message changes, so checking the same wrong number twice in a row reports it
  // once. An edit clears the message, and the same mistake made after that counts anew.
  useEffect(() => {
    if (error) analyticsEvent('bl_validation_error')
  }, [error])

  // Gets the text as the field shows it, formatted by maskBlackList, and turns it back into what
  // the state holds.
  function edit(text: string) {
    // With "7926*" in the state, "7926*5" is dropped, while "7926" passes: the star itself can
    // still be deleted.
    if (telnum.includes('*') && /\*./.test(text)) return // nothing can follow the end of a range
    setError('')
    setTelnum(checkPhoneLength(phoneWithRangeMask(text)))
  }

  /** A number that was given stays as it is. */
  const number = telnum === newTelnum ? telnum : readTypedNumber(telnum)

  // Shows a mistake as soon as the field is left, before the button is pressed. The check takes
  // number and not the state, because setTelnum shows its effect only in the next render.
  function leaveField() {
    setTelnum(number)
    checkTelnum(number, setError, telnums)
  }

  // Checks once more and doesn't count on the field having been left first. A number that fails
  // stays in the form with its error, and add isn't called.
  function submit() {
    setTelnum(number)
    if (checkTelnum(number, setError, telnums)) add(number, replaceSpacesWithOne(reason))
  }

  // While isSaving is set, both fields and the way back are disabled, so the draft stays what was
  // handed to add. The counter below the reason shows its length as typed, before submit shortens
  // the runs of spaces.
  return (
    <View style={styles.page}>
      <MainHeader
        title={headerTitle ?? texts.BLACK_LIST_TELNUM_ADD_HEADER}
        leftIcon={<LeftBackButton title={texts.CANCEL} cancelLog={cancelLog} disabled={isSaving} />}
      />
      <SpaceForMainHeader />
      <KeyboardScrollWrapper
        noRight
        content={
          <View style={styles.content}>
            <UniversalH2 style={styles.heading}>{texts.BLACK_LIST_TELNUM_TITLE}</UniversalH2>
            <Input
              autoFocus
              name="blacklist"
              testID="blacklist_number"
              placeholder="+7 (926) 123-45-67"
              accessibilityLabel={texts.BLACK_LIST_TELNUM_TITLE}
              keyboardType="phone-pad"
              maxLength={21}
              value={maskBlackList(telnum)}
              error={error}
              disable={isSaving}
              onChangeText={edit}
              handleOnBlur={leaveField}
            />
            <StyledInfo>{texts.BLACK_LIST_TELNUM_INFO}</StyledInfo>
            <UniversalH2 style={styles.heading}>{texts.BLACK_LIST_TELNUM_RESON}</UniversalH2>
            <MultilineInput
              withoutRightIcon
              testID="blacklist_reason"
              placeholder={texts.BLACK_LIST_TELNUM_PLACEHOLDER}
              accessibilityLabel={texts.BLACK_LIST_TELNUM_RESON}
              maxLength={MAX_MESSAGE_LENGTH}
              value={reason}
              disable={isSaving}
              onChangeText={setReason}
            />
            <InfoLabel color="MIST30" top={10}>
              {`${reason.length} ${texts.BLACK_LIST_TELNUM_IN} ${MAX_MESSAGE_LENGTH}`}
            </InfoLabel>
            <ButtonBLK
              isDefault
              title={texts.ADD}
              disabled={!telnum || !!error}
              loading={isSaving}
              testID="blacklist_add"
              style={styles.button}
              onPress={submit}
            />
          </View>
        }
      />
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.BACKGROUND },
    content: { paddingHorizontal: constants.containerPadding },
    heading: { marginTop: constants.contentPadding },
    button: { alignSelf: 'center', marginTop: constants.contentPadding },
  })
