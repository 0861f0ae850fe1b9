import { useEffect, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { report } from '@/core/analytics/report'
import { useUnsaved } from '@/core/form/unsaved'
import { getGroups, listGroups } from '@/core/requests/departments'
import { getTelnums } from '@/core/requests/numbers'
import { getMissedCalls, setMissedCalls } from '@/core/requests/push'
import { useScene } from '@/core/router/scene'
import { useSnapshot } from '@/core/session/useLoad'
import { useSave } from '@/core/session/useSave'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { StyledPadding } from '@/ui/Layout'
import { List } from '@/ui/List'
import { Page } from '@/ui/Page'
import { useNewest } from '@/ui/useNewest'
import { SimpleListLoading } from '@/ui/Skeletons'
import { P } from '@/ui/Typography'
import { listRows, Subscription, type Kind } from './Subscription'

type Choice = Record<Kind, ReadonlySet<string>>

/** For each entry that the user has touched, whether it is to be chosen. */
type Changes = Record<Kind, ReadonlyMap<string, boolean>>

const NOTHING: Choice = { groups: new Set(), telnums: new Set() }

const ROOM = 150

/** The departments and numbers whose missed calls the user hears of. */
export function MissedCalls() {
  const texts = useTexts()
  const scene = useScene()
  const { save, isSaving } = useSave()
  const loaded = useSubscriptions()
  const { chosen = NOTHING, rows = [] } = loaded.data ?? {}
  const { choice, toggle } = useChoice(chosen, isSaving)
  const isChanged = !isSame(choice, chosen, 'groups') || !isSame(choice, chosen, 'telnums')
  useUnsaved(isChanged)

  useEffect(() => amplitudeEvent(ampEvents.PUSH_MISSED_OPEN), [])

  async function submit() {
    const groups = [...choice.groups]
    const telnums = [...choice.telnums]
    const answer = await save(setMissedCalls({ groups, telnums }), { changes: ['getpushsettings'] })
    if (!answer?.ok) return
    report('save_missed_push', ampEvents.PUSH_MISSED_SAVE, { department: groups.length, phone: telnums.length })
    scene.close()
  }

  return (
    <Page
      title={texts.PUSH_MISSED_CALLS_TITLE}
      back={{ title: texts.CANCEL }}
      loaded={loaded}
      request="getpushsettings"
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
            <Subscription row={row} isChosen={row.kind !== 'title' && choice[row.kind].has(row.id)} toggle={toggle} />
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
        chosen: { groups: new Set(chosen.data.groups), telnums: new Set(chosen.data.telnums) },
        rows: listRows(listGroups(groups.data), telnums.data.telnums),
      },
    }
  })

/** What is chosen, with what the user has changed of it: no later answer touches that. */
function useChoice(chosen: Choice, isSaving: boolean) {
  const [changes, setChanges] = useState<Changes>({ groups: new Map(), telnums: new Map() })

  const toggle = useNewest((kind: Kind, id: string) => {
    if (isSaving) return // the screen closes once that has been done
    setChanges(now => {
      const isChosen = now[kind].get(id) ?? chosen[kind].has(id)
      return { ...now, [kind]: new Map(now[kind]).set(id, !isChosen) }
    })
  })
  const choice = useMemo(
    () => ({ groups: change(chosen.groups, changes.groups), telnums: change(chosen.telnums, changes.telnums) }),
    [chosen, changes],
  )
  return { choice, toggle }
}

function change(chosen: ReadonlySet<string>, changes: ReadonlyMap<string, boolean>): ReadonlySet<string> {
  const isKept = (id: string) => changes.get(id) ?? true
  return new Set([...chosen, ...changes.keys()].filter(isKept))
}

const isSame = (one: Choice, other: Choice, kind: Kind) =>
  one[kind].size === other[kind].size && [...one[kind]].every(id => other[kind].has(id))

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
