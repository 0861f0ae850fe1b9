import { SceneRouter, type SceneKey, type SceneNavigator } from '.'

interface OpenScene<Props> {
  id: string
  key: SceneKey
  props: Props
}

/** For tests: takes the place of the screens and keeps what is opened. `own` replaces single parts of it. */
export function connectFakeNavigator<Props extends object>(own: Partial<SceneNavigator> = {}) {
  const opened: OpenScene<Props>[] = []
  const navigator = {
    /** The scenes that are open, the newest last. */
    scenes: [] as OpenScene<Props>[],
    /** What the last scene was opened with, even if it has closed since. */
    newest: () => opened.at(-1)?.props,
  }
  const fake: SceneNavigator = {
    get currentScene() {
      return navigator.scenes.at(-1)?.key
    },
    previousScene: undefined,
    has: (_key): _key is SceneKey => true,
    isOnTop: () => true,
    open(key, props) {
      const scene = { id: `scene-${opened.length + 1}`, key, props: props as Props }
      opened.push(scene)
      navigator.scenes.push(scene)
      return scene.id
    },
    leave() {},
    close: id => void (navigator.scenes = navigator.scenes.filter(scene => scene.id !== id)),
    pop: () => void navigator.scenes.pop(),
    jump() {},
    reset() {},
    refresh() {},
  }
  SceneRouter.connect(Object.defineProperties(fake, Object.getOwnPropertyDescriptors(own)))
  return navigator
}
