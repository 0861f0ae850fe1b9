import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
import { Provider } from 'react-redux'
import { SceneRouter, type SceneKey } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { store } from '@/core/store/store'
import { Layers } from './Layers'
import { goBack, sceneNavigator, showTab } from './sceneNavigator'
import { watchEntries } from './sceneEntries'
import { SceneTree } from './SceneTree'
import type { Tree } from './tree'

let mockScenesMade = 0

/** Shows its key, which number it has among the scenes made, and what it was given. */
function MockScreen({ title, ...props }: { title?: string; isBroken?: () => boolean }) {
  if (props.isBroken?.()) throw new Error('No such row')
  const [number] = useState(() => ++mockScenesMade)
  const name = useScene().id?.split('-')[0]
  return <Text>{`${name} ${number} ${JSON.stringify(props)}`}</Text>
}

jest.mock('./sceneTable', () => {
  const row = (stack?: string | string[]) => ({ screen: async () => MockScreen, stack })
  const sceneTable: Record<string, ReturnType<typeof row>> = {
    history: row('historyTab'),
    statistics: row('statisticTab'),
    settings: row('settingsTab'),
    phones: row('settingsTab'),
    phoneItem: row('settingsTab'),
    lists: row(['historyTab', 'statisticTab']),
    popup: row(),
    popupWaiting: row(),
    news: row(),
  }
  return {
    sceneTable,
    isScene: (name: string) => name in sceneTable,
    isLayer: (name: string) => !sceneTable[name]?.stack,
  }
})

const tree = {
  index: 0,
  stacks: [
    { name: 'historyTab', first: 'history', props: { sceneAction: 0 } },
    { name: 'statisticTab', first: 'statistics', props: {} },
    { name: 'settingsTab', first: 'settings', props: {} },
  ],
} as unknown as Tree

const does = (action: () => void) => act(async () => action())
const open = async (name: string, props = {}) => {
  let id = ''
  await does(() => (id = sceneNavigator.open(name as SceneKey, props)))
  return id
}
const jump = (name: string, props = {}) => does(() => sceneNavigator.jump(name as SceneKey, props))
const textOf = (name: string) =>
  screen.queryByText(new RegExp(`^${name} `), { includeHiddenElements: true })?.children[0]

jest.setTimeout(20_000) // the first test translates half of the app

let stopWatching: () => void

beforeEach(async () => {
  stopWatching = watchEntries()
  mockScenesMade = 0
  render(
    <Provider store={store}>
      <SceneTree tree={tree} />
      <Layers />
    </Provider>,
  )
  await act(async () => {}) // the screens are fetched
})

afterEach(() => stopWatching())

test('closing a scene closes that one only, and those below stay as they were', async () => {
  await open('phones', { all: true })
  const before = textOf('phones')
  const waiting = await open('popupWaiting')
  const popup = await open('popup')

  await does(() => sceneNavigator.close(waiting))
  expect([textOf('popupWaiting'), sceneNavigator.currentScene]).toEqual([undefined, 'popup'])
  await does(() => sceneNavigator.close(popup))
  await does(() => sceneNavigator.close(popup))
  expect([sceneNavigator.currentScene, textOf('phones')]).toEqual(['phones', before])
})

test('a popup that leaves is gone for everybody, and is seen until it closes', async () => {
  await open('phones')
  const leaving = await open('popup')
  await does(() => sceneNavigator.leave(leaving))
  expect(sceneNavigator.currentScene).toBe('phones')

  await jump('settings')
  expect([sceneNavigator.currentScene, textOf('popup')]).toEqual(['settings', expect.any(String)])
  await jump('popup', { next: true }) // another one
  await does(() => sceneNavigator.close(leaving))
  expect([sceneNavigator.currentScene, textOf('popup')]).toEqual(['popup', expect.stringMatching(/{"next":true}$/)])
})

test('a scene of two stacks opens in the one that is shown', async () => {
  await does(() => showTab('statisticTab'))
  await open('lists')
  await does(goBack)
  expect(sceneNavigator.currentScene).toBe('statistics')
})

test('a jump comes back to the open scene with new props, and closes what lay over it', async () => {
  await open('phones', { all: true })
  await open('phoneItem')
  await open('popup')
  await jump('phones', { refresh: 1 })
  expect([textOf('phones'), textOf('phoneItem'), textOf('popup')]).toEqual([
    expect.stringMatching(/{"all":true,"refresh":1}$/),
    undefined,
    undefined,
  ])
})

test('the way back leads through popups to the first scene of the tab, and no further', async () => {
  await open('phones')
  await open('popup')
  const way = []
  for (let step = 0; step < 3; step++) {
    await does(() => way.push(goBack()))
    way.push(sceneNavigator.currentScene)
  }
  expect(way).toEqual([true, 'phones', true, 'settings', true, 'settings'])
})

test.each([
  ['popup', false],
  ['news', true],
  ['lists', true],
])('coming back from "%s" makes a tab load anew: %s', async (name, loadsAnew) => {
  const before = textOf('history')
  await open(name)
  await does(goBack)
  expect(textOf('history') !== before).toBe(loadsAnew)
})

test('a screen that fails takes nothing with it, and can be tried again', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  SceneRouter.connect(sceneNavigator)
  let isBroken = true
  await open('phones', { isBroken: () => isBroken })
  expect([textOf('settings'), textOf('phones')]).toEqual([expect.any(String), undefined])
  isBroken = false
  await does(() => void fireEvent.press(screen.getByTestId('try_again')))
  await waitFor(() => expect(textOf('phones')).toBeDefined())

  const onClose = jest.fn()
  await open('popup', { isBroken: () => true, onClose })
  expect([onClose.mock.calls.length, textOf('popup')]).toEqual([1, expect.stringContaining('cross_big')])
})
