import {
  BaseNavigationContainer,
  createNavigationContainerRef,
  DefaultTheme,
  LinkingContext,
  type NavigationState,
} from '@react-navigation/native'
import { SceneStack } from './SceneStack'
import { SceneTabs } from './SceneTabs'
import type { OpenStacks, SceneStacks as Draw, Stacks } from './types'

const container = createNavigationContainerRef()

export const openStacks: OpenStacks = {
  get: () => (container.isReady() ? (container.getState() as unknown as Stacks) : undefined),
  set: next => container.resetRoot(next as unknown as NavigationState),
}

/** Addresses of pages don't lead to scenes. */
const noLinking = { options: { enabled: false, prefixes: [] } }

export const SceneStacks: Draw = ({ initial, scenesOf, scene, bar, background, barContent, onChange, onSwipe }) => (
  <LinkingContext.Provider value={noLinking}>
    {/* Not the usual container: that one would answer the back key before the popups do. */}
    <BaseNavigationContainer
      ref={container}
      initialState={initial as unknown as NavigationState}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }}
      onReady={onChange}
      onStateChange={onChange}
    >
      <SceneTabs
        names={initial.routes.map(({ name }) => name)}
        tab={name => <SceneStack possible={scenesOf(name)} scene={scene} barContent={barContent} />}
        bar={state => bar(state as Stacks)}
        onSwipe={onSwipe}
      />
    </BaseNavigationContainer>
  </LinkingContext.Provider>
)
