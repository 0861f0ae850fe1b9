import { startTransition, useEffect, useLayoutEffect, useState, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { EnteringView } from '../sceneEntrance'
import type { Entrance } from '../sceneEntrance/types'
import type { OpenScene, OpenStacks, SceneStacks as Draw, SceneStacksProps, StackedScene, Stacks } from './types'

let shown: { stacks: Stacks; redraw: (next: Stacks) => void } | undefined

export const openStacks: OpenStacks = {
  get: () => shown?.stacks,
  set(next) {
    if (!shown) return
    const { redraw } = shown
    shown.stacks = next
    const top = next.routes[next.index]?.state.routes.at(-1)
    if (top && drawn.has(top.key)) redraw(next)
    else startTransition(() => redraw(next))
  },
}

/** These come back at once. A new scene is built in pieces, between which the page answers and moves. */
const drawn = new Set<string>()

/**
 * React Navigation was tried here, too: pages no longer slid in, and the tab bar was read only after the whole page.
 * Bringing both back took as much code as it saved.
 */
export const SceneStacks: Draw = ({ initial, scenesOf, scene, bar, onChange }) => {
  const [stacks, redraw] = useState(initial)
  const current = stacks.routes[stacks.index]?.name ?? ''
  const [visited, setVisited] = useState([current])
  if (!visited.includes(current)) setVisited([...visited, current])

  useLayoutEffect(() => {
    shown = { stacks: initial, redraw }
    return () => {
      shown = undefined
    }
  }, [initial])
  useEffect(onChange, [onChange])

  return (
    <View style={styles.frame}>
      <View style={styles.bar}>{bar(stacks)}</View>
      <View style={styles.tabs}>
        {stacks.routes
          .filter(({ name }) => visited.includes(name))
          .map(({ name, state }) => (
            <View key={name} style={name === current ? StyleSheet.absoluteFill : styles.hidden}>
              <Stack open={state.routes} possible={scenesOf(name)} scene={scene} />
            </View>
          ))}
      </View>
    </View>
  )
}

interface StackProps {
  open: readonly OpenScene[]
  possible: readonly StackedScene[]
  scene: SceneStacksProps['scene']
}

const Stack = ({ open, possible, scene: Scene }: StackProps) =>
  open.map(({ key, name }, index) => {
    const { entrance = 'side' } = possible.find(one => one.name === name) ?? {}
    return (
      <Card key={key} id={key} entrance={index > 0 ? entrance : 'none'} isCovered={index < open.length - 1}>
        <Scene id={key} name={name} />
      </Card>
    )
  })

interface CardProps {
  id: string
  entrance: Entrance
  isCovered: boolean
  children: ReactNode
}

function Card({ id, entrance, isCovered, children }: CardProps) {
  useLayoutEffect(() => {
    drawn.add(id)
    return () => void drawn.delete(id)
  }, [id])

  return (
    <EnteringView entrance={entrance} style={[styles.card, isCovered && styles.covered]}>
      {children}
    </EnteringView>
  )
}

/** A hidden tab keeps its size: its lists would take rows without a height for the end of their content. */
const hidden: object = { ...StyleSheet.absoluteFill, visibility: 'hidden' }

/** A covered scene stays in sight until the one above it has come in. */
const covered: object = { visibility: 'hidden', transitionProperty: 'visibility', transitionDelay: '250ms' }

const styles = StyleSheet.create({
  // The bar is drawn at the foot but read first: nobody gets to the end of a list of thousands.
  frame: { flex: 1, flexDirection: 'column-reverse' },
  bar: { zIndex: 1 },
  tabs: { flex: 1 },
  card: { overflow: 'hidden' },
  hidden,
  covered,
})
