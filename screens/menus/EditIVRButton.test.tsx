import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { signInToFake, withStore } from '@/core/loading/testing/fakeSession'
import type { IvrMap, IvrMenuItem } from '@/core/requests/numbers'
import { SceneRouter, type SceneNavigator } from '@/core/router'
import { LOGIN_SUCCESS } from '@/core/store/actionTypes'
import { store } from '@/core/store/store'
import type { ChoiceProps } from '@/ui/rows/choices'
import { EditIVRButton, type EditIVRButtonProps } from './EditIVRButton'

const toMenu: IvrMenuItem = { Button: '4', Action: 'ivr', Data: 'ivr_7_4' }
const ivr: IvrMap = {
  ivr_7: { ID: 'ivr_7', Name: 'First', Items: [{ Button: '1', Action: 'fax', Data: 'pbx_fax' }, toMenu] },
  ivr_7_4: { ID: 'ivr_7_4', Name: 'Below', Items: [] },
}

let choice: ChoiceProps | undefined
const editIVR = jest.fn()

beforeEach(() => {
  jest.useFakeTimers()
  editIVR.mockClear()
  const open = (_key: string, props: object) => ((choice = props as ChoiceProps), 'popup-1')
  SceneRouter.connect({ open, isOnTop: () => true } as unknown as SceneNavigator)
  const { ws } = signInToFake()
  store.dispatch({ type: LOGIN_SUCCESS, account: 'anna@company.example', ws, vue: true, srv: ['fax'] })
})

function openKey(props: Partial<EditIVRButtonProps>) {
  const getTemplateIvr = (ID: string) => ({ ID, Name: 'New' })
  const common = { title: 'Button 4', button: '4', nameIVR: 'ivr_7', ivr, LevelIVR: 1, isLast: true }
  return render(
    <EditIVRButton {...common} editIVR={editIVR} getTemplateIvr={getTemplateIvr} onRowRemoved={() => {}} {...props} />,
    { wrapper: withStore },
  )
}

function openChoice() {
  fireEvent.press(screen.getByTestId('ivr_type'), { nativeEvent: {} })
  act(() => jest.runAllTimers())
}

test.each<[string, Partial<EditIVRButtonProps>, boolean]>([
  ['a key of the nineteenth level', { LevelIVR: 19 }, true],
  ['a key of the twentieth level', { LevelIVR: 20 }, false],
  ['who presses nothing', { button: 'timeout' }, false],
])('%s leads to a menu or not', (_case, props, canLead) => {
  openKey(props)
  openChoice()
  expect(choice?.items.some(({ key }) => key === 'ivr')).toBe(canLead)
})

test.each<[string[], number]>([
  [['timeout'], 3],
  [['4', '1'], 4],
  [['0', '1', '5'], 10],
])('a menu with the keys %j shows %i rows, and a way to more unless all ten are there', (buttons, rows) => {
  const Items = buttons.map((Button): IvrMenuItem => ({ Button, Action: 'fax' }))
  openKey({ ivr: { ...ivr, ivr_7_4: { ID: 'ivr_7_4', Name: 'Below', Items } } })
  expect(screen.getAllByTestId(/^ivr_key_\d$/)).toHaveLength(rows)
  expect(screen.queryAllByTestId('ivr_add')).toHaveLength(rows < 10 ? 1 : 0)
})

test('a menu with an id of its own is changed where the key leads', () => {
  const Items: IvrMenuItem[] = [{ ...toMenu, Data: 'ivr_7_shop' }]
  const menus: IvrMap = { ivr_7: { ID: 'ivr_7', Name: 'First', Items }, ivr_7_shop: { ID: 'ivr_7_shop', Name: 'Shop' } }
  const { unmount } = openKey({ ivr: menus })
  fireEvent.changeText(screen.getByTestId('ivr_name'), 'Renamed')
  unmount()
  expect(editIVR).toHaveBeenCalledWith({ ...menus, ivr_7_shop: { ID: 'ivr_7_shop', Name: 'Renamed' } })
})

test('a key that is led elsewhere drops what was changed below it in this visit', () => {
  const { unmount } = openKey({})
  fireEvent.changeText(screen.getByTestId('ivr_name'), 'Renamed')
  openChoice()
  act(() => choice?.onSelect('company_vm'))
  unmount()
  const Items = [ivr.ivr_7?.Items?.[0], { Button: '4', Action: 'company_vm', Data: 'pbx_voicemail' }]
  expect(editIVR.mock.calls).toEqual([[{ ...ivr, ivr_7: { ...ivr.ivr_7, Items } }]])
})

test('a menu for who presses nothing, set elsewhere, stays until it is changed', () => {
  const item = { ...toMenu, Button: 'timeout' }
  const { unmount } = openKey({ button: 'timeout', ivr: { ivr_7: { ID: 'ivr_7', Name: 'First', Items: [item] } } })
  expect(screen.queryByTestId('ivr_name')).toBeNull()
  unmount()
  expect(editIVR).not.toHaveBeenCalled()
})
