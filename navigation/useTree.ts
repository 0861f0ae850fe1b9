import { useState } from 'react'
import { store, useAppSelector } from '@/core/store/store'
import { darkThemeAvialiable } from '@/theme/themes'
import { buildLoginTree, buildTabs, type Tree, type TreeKeys } from './tree'
import type { Audience } from './useAudience'
import { useTreeScheme } from './useTreeScheme'

/** The scenes to draw; the same ones until one of their keys changes. */
export function useTree(isFirstLaunch: boolean | undefined, audience: Audience | undefined) {
  const scheme = useTreeScheme()
  const loginStamp = useAppSelector(state => state.login.updateLogin)
  const [afterOnboarding, setAfterOnboarding] = useState(false)
  const [tree, setTree] = useState<Tree>()
  if (isFirstLaunch === undefined || !audience) return undefined

  const previous = tree?.keys
  const isNew = isFirstLaunch && !audience.isLoggedIn && previous?.isFirstLaunch !== false
  const isFixed = isNew || !darkThemeAvialiable(audience.partner) // nothing disturbs the onboarding
  const keys: TreeKeys = {
    ...audience,
    isFirstLaunch: isNew,
    scheme: isFixed ? previous?.scheme : scheme,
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
