import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { report } from '@/core/analytics/report'
import { isSame } from '@/core/form/merge'
import { useUnsaved } from '@/core/form/unsaved'
import { useVersions } from '@/core/form/useVersions'
import { useSnapshot } from '@/core/loading/useLoad'
import { useSave } from '@/core/loading/useSave'
import { getGroups, listGroups } from '@/core/requests/departments'
import { getTelnums } from '@/core/requests/numbers'
import { getMissedCalls } from '@/core/requests/push'
import { useScene } from '@/core/router/scene'
import { toggleEntry } from '@/core/utils/collections'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { List } from '@/ui/lists/List'
import { StyledPadding } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { SimpleListLoading } from '@/ui/pages/Skeletons'
import { P } from '@/ui/texts/Typography'
import { useNewest } from '@/ui/useNewest'
import { listRows, Subscription, type Kind } from './Subscription'
import { mergeChoices, NOTHING, saveChoice, type Choice } from './subscriptions'

const ROOM = 150

/** The departments and numbers whose missed calls the user hears of. */
export function MissedCalls() {
  const texts = useTexts()
  const scene = useScene()
  const { save, isSaving } = useSave()
  const loaded = useSubscriptions()
  const { chosen = NOTHING, rows = [] } = loaded.data ?? {}
  const { choice, toggle } = useChoice(chosen, isSaving)
  const { versions, hasSent, keepSent } = useVersions(chosen, choice)
  const isChanged = hasSent || !isSame(sort(choice), sort(chosen))
  useUnsaved(isChanged)

  useEffect(() => amplitudeEvent(ampEvents.PUSH_MISSED_OPEN), [])

  async function submit() {
    const answer = await save(ask => saveChoice(ask, versions), {
      changes: ['getpushsettings'],
      onLost: keepSent,
      tellsAnywhere: true,
    })
    if (!answer?.ok) return
    const { groups, telnums } = choice
    report('save_missed_push', ampEvents.PUSH_MISSED_SAVE, { department: groups.length, phone: telnums.length })
    scene.close()
  }

  return (
    <Page
      title={texts.PUSH_MISSED_CALLS_TITLE}
      back={{ title: texts.CANCEL }}
      loaded={loaded}
      placeholder={
        <>
          <Explanation />
          <SimpleListLoading />
        </>
      }
      button={
        !!loaded.data && {
          title: texts.SAVE,
          testID: 'save_missed_calls',
          disabled: !isChanged,
          loading: isSaving,
          onPress: () => void submit(),
        }
      }
      list={
        <List
          testID="subscriptions"
          data={rows}
          keyOf={({ key }) => key}
          extraData={choice}
          header={<Explanation />}
          footer={<StyledPadding paddingTop={ROOM} />}
          refreshing={loaded.isLoading}
          onRefresh={loaded.reload}
          renderRow={row => (
            <Subscription
              row={row}
              isChosen={row.kind !== 'title' && choice[row.kind].includes(row.id)}
              toggle={toggle}
            />
          )}
        />
      }
    />
  )
}

/** Without the subscriptions nothing may be edited: the next save would wipe them out. */
const useSubscriptions = () =>
  useSnapshot(async ask => {
    const [groups, telnums, chosen] = await Promise.all([ask(getGroups()), ask(getTelnums()), ask(getMissedCalls())])
    if (!groups.ok) return groups
    if (!telnums.ok) return telnums
    if (!chosen.ok) return chosen
    return {
      ok: true,
      data: {
        chosen: { ...NOTHING, ...chosen.data },
        rows: listRows(listGroups(groups.data), telnums.data.telnums),
      },
    }
  })

/** What is chosen, with what the user has changed of it: it stays when he loads the page anew. */
function useChoice(chosen: Choice, isSaving: boolean) {
  const [edited, edit] = useState({ mine: NOTHING, opened: NOTHING })

  const toggle = useNewest((kind: Kind, id: string) => {
    if (isSaving) return // the screen closes once that has been done
    edit(({ mine, opened }) => {
      const choice = mergeChoices(mine, opened, chosen)
      return { mine: { ...choice, [kind]: toggleEntry(choice[kind], id) }, opened: chosen }
    })
  })
  const choice = useMemo(() => mergeChoices(edited.mine, edited.opened, chosen), [edited, chosen])
  return { choice, toggle }
}

/** In the order of the list they are the same whichever was ticked first. */
const sort = ({ groups, telnums }: Choice) => [[...groups].sort(), [...telnums].sort()]

function Explanation() {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.explanation}>
      <P>{texts.PUSH_MISSED_CALLS_TEXT}</P>
    </View>
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    explanation: {
      margin: constants.containerPadding,
      padding: constants.containerPadding,
      borderRadius: isIos ? 20 : 4,
      backgroundColor: colors.MIST5,
    },
  })
