/**
 * The one door to the screens. Anybody may open, close or ask for a scene here;
 * the navigation shell connects the real navigator when it starts.
 */

/** Scene key → the props it is opened with. The `scenes.ts` of each feature declares its entries. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface SceneProps {}

export type SceneKey = Extract<keyof SceneProps, string>

/** Names one opened scene: two popups of the same key have two ids. */
export type SceneId = string

// Props are left out only where every one of them is optional.
type PropsArgument<Key extends SceneKey> = object extends SceneProps[Key]
  ? [props?: SceneProps[Key]]
  : [props: SceneProps[Key]]

export interface SceneNavigator {
  has(key: string): key is SceneKey
  readonly currentScene: SceneKey | undefined
  readonly previousScene: SceneKey | undefined
  isOnTop(id: SceneId): boolean
  open(key: SceneKey, props: object): SceneId
  leave(id: SceneId): void
  close(id: SceneId): void
  pop(): void
  jump(key: SceneKey, props: object): void
  reset(key: SceneKey, props: object): void
  refresh(props: object): void
}

let navigator: SceneNavigator | undefined

export const SceneRouter = {
  /** The key of the scene on top; absent before the first scene is shown. */
  get currentScene() {
    return navigator?.currentScene
  },

  /** The key of the scene that was on top before the current one. */
  get previousScene() {
    return navigator?.previousScene
  },

  /** Whether the user is in this very scene; a short notice over it changes nothing. */
  isOnTop: (id: SceneId) => navigator?.isOnTop(id) ?? false,

  /** Whether there is such a scene: menus leave out what would lead nowhere. */
  has: (key: string): key is SceneKey => navigator?.has(key) ?? false,

  /** Shows a scene over the current one. Its id closes exactly this scene later, whatever is on top then. */
  open<Key extends SceneKey>(key: Key, ...[props]: PropsArgument<Key>): SceneId | undefined {
    return navigator?.open(key, props ?? {})
  },

  /** A popup has begun to close: from now on it is gone for everybody, though it is still seen until `close`. */
  leave(id: SceneId | undefined) {
    if (id) navigator?.leave(id)
  },

  /** Closes one opened scene; does nothing when it is gone already. */
  close(id: SceneId | undefined) {
    if (id) navigator?.close(id)
  },

  /** Closes the scene on top. */
  pop() {
    navigator?.pop()
  },

  /** Goes to a tab root or to a scene already in the stack, closes what lies over it and gives it new props. */
  jump<Key extends SceneKey>(key: Key, props: Partial<SceneProps[Key]> = {}) {
    navigator?.jump(key, props)
  },

  /** Starts the stack of a scene anew with this scene alone. */
  reset<Key extends SceneKey>(key: Key, props: Partial<SceneProps[Key]> = {}) {
    navigator?.reset(key, props)
  },

  /** Merges props into those of the current scene. */
  refresh(props: object) {
    navigator?.refresh(props)
  },

  /** The navigation shell puts the real navigator behind this door; tests put a fake one. */
  connect(next: SceneNavigator | undefined) {
    navigator = next
  },
}
