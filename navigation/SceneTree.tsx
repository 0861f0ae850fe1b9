import { memo, useLayoutEffect, useState } from 'react'
import { SceneStacks } from '@/platform/sceneStacks'
import { useTheme } from '@/theme/useTheme'
import { beginScenes, forgetScenes, makeScene, noteChange, type Stacks } from './openScenes'
import { Scene } from './Scene'
import { showNeighbour } from './sceneNavigator'
import type { SceneRules } from '@/core/router/sceneRow'
import { isScene, sceneTable } from './sceneTable'
import { TabBar } from './TabBar'
import type { Tree } from './tree'

/** The stacks of the sign-in or of the tabs. Give it another key to begin anew at the first scenes. */
export function SceneTree({ tree }: { tree: Tree }) {
  const { colors, StatusBar } = useTheme()
  const [initial] = useState(() => ({
    index: tree.index,
    routes: tree.stacks.map(({ name, first, props }) => ({
      key: name,
      name,
      state: { routes: [makeScene(first, props)] },
    })),
  }))

  // The first things that a scene does may ask which one is shown.
  useLayoutEffect(() => {
    beginScenes(initial)
    return forgetScenes
  }, [initial])

  return (
    <SceneStacks
      initial={initial}
      scenesOf={scenesOf}
      scene={StackedScene}
      bar={stacks => <TabBar stacks={stacks as Stacks} />}
      background={colors.BACKGROUND}
      barContent={StatusBar.content}
      onChange={noteChange}
      onSwipe={showNeighbour}
    />
  )
}

const StackedScene = memo(function StackedScene({ id, name }: { id: string; name: string }) {
  return isScene(name) && <Scene id={id} name={name} />
})

const scenesOf = (stack: string) =>
  Object.entries<SceneRules>(sceneTable)
    .filter(([, { stack: stacks }]) => [stacks].flat().some(name => name === stack))
    .map(([name, { entrance, swipeBack }]) => ({ name, entrance, swipeBack }))
