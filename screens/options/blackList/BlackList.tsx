import { useDeferredValue, useEffect } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import { getHistoryFromToDate } from '@/core/filters/periods'
import { SceneRouter } from '@/core/router'
import { formatDate } from '@/core/utils/dates'
import { maskBlackList } from '@/core/utils/phones'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { List, type ListProps } from '@/ui/lists/List'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { StyledInfo } from '@/ui/texts/Typography'
import { useScreenSize } from '@/ui/useScreenSize'
import { useBlackListEditor, type BlackEntry } from './useBlackListEditor'

/** Below the last row, so that it scrolls clear of the button. */
const ROOM = 100
/** The height of most rows. */
const ROW = 76

/** The callers whom the company doesn't want to hear. */
export function BlackList() {
  const texts = useTexts()
  const editor = useBlackListEditor()
  const { data } = editor.loaded

  useEffect(() => report('screen_Blacklist', ampEvents.SETTINGS_ADDITIONAL_BLACKLIST), [])

  return (
    <Page
      title={texts.ADDITIONAL_BLACK_LIST}
      back={{ title: texts.CANCEL }}
      loaded={editor.loaded}
      button={
        !!data && {
          title: texts.SAVE,
          testID: 'save_black_list',
          disabled: !editor.isChanged,
          loading: editor.isSaving,
          onPress: editor.submit,
        }
      }
      list={<Entries editor={editor} />}
    />
  )
}

type Editor = ReturnType<typeof useBlackListEditor>

/** The head is there at once, and the entries come next: together they would hold up the page. */
function Entries({ editor, onScroll }: { editor: Editor } & Pick<ListProps<BlackEntry>, 'onScroll'>) {
  return (
    <List
      testID="black_list"
      data={useDeferredValue(editor.entries, NONE)}
      keyOf={({ key }) => key}
      usualHeight={ROW}
      header={<Head editor={editor} />}
      footer={<StyledPadding paddingTop={ROOM} />}
      renderRow={entry => <Entry entry={entry} onDelete={editor.remove} />}
      onScroll={onScroll}
    />
  )
}

const NONE: BlackEntry[] = []

function Head({ editor }: { editor: Editor }) {
  const texts = useTexts()
  const year = getHistoryFromToDate('year')

  function block(isOn: boolean) {
    if (isOn) report('bl_on_anonym', ampEvents.BLACK_LIST_ON_ANONYM)
    else report('bl_off_anonym', ampEvents.BLACK_LIST_OFF_ANONYM)
    editor.setAnonyms(isOn)
  }
  function openForm() {
    report('bl_add_num', ampEvents.BLACK_LIST_ADD_NUMBER)
    SceneRouter.open('addTelnum', { telnums: editor.telnums, add: editor.add })
  }
  return (
    <>
      <CommonTitle>{texts.BLACK_LIST_ANONIM_TITLE}</CommonTitle>
      {isIos && <HorisontalLine leftRightMargin />}
      <SwitchPane
        testID="block_anonyms"
        title={texts.BLACK_LIST_ANONIM_TEXT}
        value={editor.blocksAnonyms}
        disable={editor.isSaving}
        onValueChange={block}
      />
      <StyledPadding paddingBottom={20}>
        <StyledInfo topMargin={0}>{texts.BLACK_LIST_ANONIM_SMALL_TEXT}</StyledInfo>
      </StyledPadding>
      <HorisontalLine large />
      <CommonTitle>{texts.BLACK_LIST_BLOCK_TITLE}</CommonTitle>
      <StyledPadding paddingBottom={14}>
        <WhiteButton
          testID="add_blocked"
          text={texts.BLACK_LIST_TELNUM_ADD}
          disabled={editor.isSaving}
          onPress={openForm}
        />
      </StyledPadding>
      {isIos && <HorisontalLine leftRightMargin />}
      <UniversalRow
        leftText={texts.BLACK_LIST_PERIOD_YEAR}
        leftSmallText={year && formatDate([year.dateFrom, year.dateTo])}
      />
    </>
  )
}

function Entry({ entry, onDelete }: { entry: BlackEntry; onDelete: (key: string) => void }) {
  const texts = useTexts()
  const { colors } = useTheme()
  const { fontScale } = useScreenSize()
  const { key, reason, week, year } = entry
  const number = maskBlackList(key)
  return (
    <UniversalRow
      testID={`blocked_${key}`}
      leftText={number}
      leftSmallText={texts.BLACK_LIST_PERIOD_WEEK}
      leftSmallTextStyle={{ color: colors.TEXT }}
      extra={{ text: reason }}
      rightText={String(year)}
      rightSmallText={String(week)}
      rightTextWidth={60 * fontScale}
      touchButton={{
        name: 'delete',
        color: 'REMOVE',
        size: 30,
        accessibilityLabel: `${texts.BUTTON_DELETE} ${number}`,
        testID: `unblock_${key}`,
        method: () => onDelete(key),
      }}
    />
  )
}
