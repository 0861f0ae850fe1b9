import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { report } from '@/core/analytics/report'
import { getGroups, type GroupSummary } from '@/core/requests/departments'
import { getTelnums, type TelnumSummary } from '@/core/requests/numbers'
import { getMissedCalls, setMissedCalls } from '@/core/requests/push'
import { useScene } from '@/core/router/scene'
import { useLoad } from '@/core/session/useLoad'
import { useReconnect } from '@/core/session/useReconnect'
import { useSave } from '@/core/session/useSave'
import { look } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { checkButtonIcon } from '@/theme/markIcons'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { ChoiceRow } from '@/ui/ChoiceRow'
import { CommonTitle } from '@/ui/CommonTitle'
import { HorisontalLine } from '@/ui/HorisontalLine'
import { StyledPadding } from '@/ui/Layout'
import { List } from '@/ui/List'
import { Page } from '@/ui/Page'
import { SectionListLoading } from '@/ui/Skeletons'
import { P } from '@/ui/Typography'
import { UniversalRowPhone } from '@/ui/UniversalRowPhone'

type Kind = 'groups' | 'telnums'
type Choice = Record<Kind, ReadonlySet<string>>

/** One list draws both kinds, each below its title. */
type Row =
  | { kind: 'title'; id: Kind }
  | { kind: 'groups'; id: string; group: GroupSummary }
  | { kind: 'telnums'; id: string; telnum: TelnumSummary }

const ROOM = 150

/** The departments and numbers whose missed calls the user hears of. */
export function MissedCalls() {
  const texts = useTexts()
  const scene = useScene()
  const loaded = useSubscriptions()
  const { save, isSaving } = useSave()
  const [edited, edit] = useState<Choice>()
  const choice = edited ?? loaded.data?.choice ?? { groups: new Set(), telnums: new Set() }
  const isChanged =
    !!loaded.data && !(isSame(choice, loaded.data.choice, 'groups') && isSame(choice, loaded.data.choice, 'telnums'))

  useEffect(() => amplitudeEvent(ampEvents.PUSH_MISSED_OPEN), [])

  function toggle(kind: Kind, id: string) {
    edit(now => {
      const old = now ?? choice
      const next = new Set(old[kind])
      if (!next.delete(id)) next.add(id)
      return { ...old, [kind]: next }
    })
  }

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
      placeholder={<SectionListLoading />}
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
          data={loaded.data?.rows ?? []}
          keyOf={({ kind, id }) => `${kind} ${id}`}
          extraData={choice}
          header={<Explanation />}
          footer={<StyledPadding paddingTop={ROOM} />}
          refreshing={false}
          onRefresh={() => {
            edit(undefined)
            loaded.reload()
          }}
          renderRow={row => <Subscription row={row} choice={choice} onToggle={toggle} />}
        />
      }
    />
  )
}

/** Without the subscriptions nothing may be edited: the next save would wipe them out. */
function useSubscriptions() {
  const loaded = useLoad(async ask => {
    const [groups, telnums, chosen] = await Promise.all([ask(getGroups()), ask(getTelnums()), ask(getMissedCalls())])
    if (!groups.ok) return groups
    if (!telnums.ok) return telnums
    if (!chosen.ok) return chosen
    const choice: Choice = { groups: new Set(chosen.data?.groups), telnums: new Set(chosen.data?.telnums) }
    const departments = Array.isArray(groups.data?.groups) ? groups.data.groups : []
    return { ok: true, data: { choice, rows: listRows(departments, telnums.data?.telnums ?? []) } }
  })
  useReconnect(() => loaded.failure && loaded.reload())
  return loaded
}

const listRows = (groups: GroupSummary[], telnums: TelnumSummary[]): Row[] => [
  ...(groups.length > 0 ? [{ kind: 'title', id: 'groups' } as const] : []),
  ...groups.map(group => ({ kind: 'groups', id: group.id, group }) as const),
  { kind: 'title', id: 'telnums' },
  ...telnums.map(telnum => ({ kind: 'telnums', id: telnum.tn, telnum }) as const),
]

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

interface SubscriptionProps {
  row: Row
  choice: Choice
  onToggle: (kind: Kind, id: string) => void
}

function Subscription({ row, choice, onToggle }: SubscriptionProps) {
  const texts = useTexts()
  const theme = useTheme()
  if (row.kind === 'title') {
    return (
      <>
        {row.id === 'telnums' && <HorisontalLine large />}
        <CommonTitle>{row.id === 'groups' ? texts.PUSH_MISSED_GROUP : texts.PUSH_MISSED_PHONE}</CommonTitle>
      </>
    )
  }
  const isChosen = choice[row.kind].has(row.id)
  const press = () => onToggle(row.kind, row.id)
  if (row.kind === 'groups') {
    return <ChoiceRow isTick testID={`group_${row.id}`} title={row.group.n} isChosen={isChosen} onPress={press} />
  }
  const { tnn, ftn } = row.telnum
  return (
    <UniversalRowPhone
      allowDoubleClick
      role="checkbox"
      checked={isChosen}
      testID={`telnum_${row.id}`}
      leftText={tnn || ftn}
      leftSmallText={tnn ? ftn : undefined}
      rightIcon={checkButtonIcon(isChosen, theme) ?? undefined}
      onPress={press}
    />
  )
}

const makeStyles = ({ colors, constants }: Theme) =>
  StyleSheet.create({
    explanation: {
      margin: constants.containerPadding,
      padding: constants.containerPadding,
      borderRadius: look === 'ios' ? 20 : 4,
      backgroundColor: colors.MIST5,
    },
  })
