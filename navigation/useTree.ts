import { useState } from 'react'
import { store, useAppSelector } from '@/core/store/store'
import { buildLoginTree, buildTabs, type Tree, type TreeKeys } from './tree'
import { isSignedIn, type Audience } from './useAudience'

/** The scenes to draw; the same ones until one of their keys changes. */
export function useTree(isFirstLaunch: boolean | undefined, audience: Audience | undefined) {
  const loginStamp = useAppSelector(state => state.login.updateLogin)
  const [afterOnboarding, setAfterOnboarding] = useState(false)
  const [tree, setTree] = useState<Tree>()
  const isLoggedIn = useAppSelector(isSignedIn)
  if (isFirstLaunch === undefined || !audience) return undefined
  if (!tree && audience.isLoggedIn !== isLoggedIn) return undefined // a restored session never shows the sign-in

  const previous = tree?.keys
  const isNew = isFirstLaunch && !audience.isLoggedIn && previous?.isFirstLaunch !== false
  const keys: TreeKeys = {
    ...audience,
    isFirstLaunch: isNew,
    loginStamp: loginStamp ?? previous?.loginStamp ?? null,
  }
  if (!previous || !isSame(keys, previous)) {
    const { login } = store.getState()
    const onboarding = { afterOnboarding, onboardingUpdateFunction: () => setAfterOnboarding(true) }
    setTree(keys.isLoggedIn ? buildTabs(keys, login, previous) : buildLoginTree(keys, login, onboarding))
  }
  return tree
}

const isSame = (one: TreeKeys, other: TreeKeys) =>
  (Object.keys(one) as (keyof TreeKeys)[]).every(key => one[key] === other[key])
