import { useEffect, useMemo } from 'react'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { Layers } from './Layers'
import { sceneNavigator } from './sceneNavigator'
import { SceneTree, type Tree } from './SceneTree'
import { tabsArray } from './tabs'

export function RouterComponent() {
  const isLoggedIn = useAppSelector(state => !!state.login.ws)
  const rights = useAppSelector(state => state.login.accessRights)

  useEffect(() => SceneRouter.connect(sceneNavigator), [])

  const tree = useMemo<Tree>(
    () => ({
      index: 0,
      stacks: isLoggedIn
        ? tabsArray(rights ?? {}).map(({ stack, root }) => ({ name: stack, first: root as never }))
        : [{ name: 'login', first: 'loginScene' }],
    }),
    [isLoggedIn, rights],
  )

  return (
    <>
      <SceneTree key={String(isLoggedIn)} tree={tree} />
      <Layers />
    </>
  )
}
