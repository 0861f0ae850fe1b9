import { useState } from 'react'
import { KeyboardAvoidingView, ScrollView, StyleSheet, Text } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { useUnsaved } from '@/core/form/unsaved'
import { askFirst } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { ButtonBLK } from '@/ui/buttons/ButtonBLK'
import { MultilineInput } from '@/ui/fields/MultilineInput'
import { SpaceForMainHeader } from '@/ui/pages/Layout'
import { LeftBackButton } from '@/ui/pages/LeftBackButton'
import { MainHeader } from '@/ui/pages/MainHeader'
import { NavButton } from '@/ui/pages/NavButton'
import type { CallInfo } from '../types'
import { useNoteEditor } from './useNoteEditor'

const LONGEST = 110

export interface HistoryNoteProps {
  call: CallInfo
}

/** Writes, changes or deletes the note of one call. */
export function HistoryNote({ call }: HistoryNoteProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const scene = useScene()
  const { note, hasSent, isBusy, save, remove } = useNoteEditor(call)
  const [text, setText] = useState(note)
  const isChanged = hasSent || text !== note
  useUnsaved(isChanged)

  function cancel() {
    scene.close()
    report('note_cancel', ampEvents.HISTORY_NOTE_CANCEL)
  }

  function submit() {
    save(text)
    if (note) report('note_edit_confirm', ampEvents.HISTORY_NOTE_EDIT)
    else report('note_add_confirm', ampEvents.HISTORY_NOTE_ADD)
  }

  async function confirmDeleting() {
    report('note_delete', ampEvents.HISTORY_NOTE_DELETE)
    const isSure = await askFirst({
      icon: { name: 'comment_big', addition: 'delete' },
      title: texts.NOTE_DELETING_TITLE,
      text: texts.NOTE_DELETING_TEXT,
      confirm: texts.BUTTON_DELETE,
      red: true,
    })
    if (!isSure) return
    remove()
    report('note_delete_confirm', ampEvents.HISTORY_NOTE_DELETE_CONFIRM)
  }

  return (
    <KeyboardAvoidingView behavior="padding" style={styles.page}>
      <SpaceForMainHeader />
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.fill} contentContainerStyle={styles.content}>
        <MultilineInput
          withoutRightIcon
          autoFocus={!note}
          testID="note_text"
          placeholder={texts.TEXT_PLACEHOLDER}
          maxLength={LONGEST}
          value={text}
          disable={isBusy}
          onChangeText={setText}
        />
        <Text style={styles.counter}>{`${text.length} ${texts.OF} ${LONGEST}`}</Text>
      </ScrollView>
      <ButtonBLK
        isDefault
        title={note ? texts.SAVE : texts.ADD}
        disabled={!isChanged}
        loading={isBusy}
        testID="note_save"
        style={styles.button}
        onPress={submit}
      />
      <MainHeader
        title={texts.NOTE_TITLE}
        leftIcon={<LeftBackButton title={texts.CANCEL} disabled={isBusy} onPress={cancel} />}
        rightIcon={
          note !== '' && (
            <NavButton
              right
              title={texts.BUTTON_DELETE}
              textColor={styles.delete.color}
              disabled={isBusy}
              testID="note_delete"
              onPress={() => void confirmDeleting()}
            />
          )
        }
      />
    </KeyboardAvoidingView>
  )
}

const makeStyles = ({ colors, constants, HistoryNote: theme }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: colors.BACKGROUND },
    fill: { flex: 1 },
    content: { paddingHorizontal: constants.containerPadding, paddingBottom: constants.containerPadding },
    counter: {
      ...theme.LengthCounter.font,
      marginTop: 10,
      color: theme.LengthCounter.color,
      fontSize: theme.LengthCounter.size,
    },
    button: { alignSelf: 'center' },
    delete: { color: theme.deleteButtonColor },
  })
