import type { SceneKey } from '@/core/router'
import type { LoginState } from '@/core/store/slices/login'
import type { StackName } from '@/core/router/sceneRow'
import { tabsArray } from './tabs'
import type { Audience } from './useAudience'

/** When one of these changes, the scenes are built anew and the user is back at the first one. Looks change live. */
export interface TreeKeys extends Audience {
  readonly isFirstLaunch: boolean
  /** New after each failed sign-in. */
  readonly loginStamp: number | null
}

/** The stacks of the sign-in or of the tabs, each with the scene that it begins with. */
export interface Tree {
  readonly keys: TreeKeys
  readonly stacks: readonly { readonly name: StackName; readonly first: SceneKey; readonly props: object }[]
  /** The place of the stack that is shown first. */
  readonly index: number
}

/** What the onboarding and the sign-in tell each other. */
export interface Onboarding {
  readonly afterOnboarding: boolean
  readonly onboardingUpdateFunction: () => void
}

export function buildLoginTree(keys: TreeKeys, { logintimeout }: LoginState, onboarding: Onboarding): Tree {
  const isLocked = logintimeout !== null && logintimeout >= Date.now()
  const isNew = keys.isFirstLaunch && !onboarding.afterOnboarding
  const first = isLocked ? 'logintimeout' : isNew ? 'onboardScene' : 'loginScene'
  return { keys, stacks: [{ name: 'login', first, props: onboarding }], index: 0 }
}

export function buildTabs(keys: TreeKeys, { accessRights, state }: LoginState, previous?: TreeKeys): Tree {
  const props = { sceneAction: Date.now() }
  const stacks = tabsArray(accessRights).map(({ stack, root }) => ({ name: stack, first: root, props }))

  const hasChangedLanguage = previous?.isLoggedIn && previous.language !== keys.language
  const hasToPay = state === 'frozen' || state === 'blocked'
  const shown = (hasChangedLanguage && 'settingsTab') || (hasToPay && 'financeTab')
  return {
    keys,
    stacks,
    index: Math.max(
      0,
      stacks.findIndex(({ name }) => name === shown),
    ),
  }
}
