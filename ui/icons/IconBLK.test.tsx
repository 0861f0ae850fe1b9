import { act, render, screen, waitFor } from '@testing-library/react-native'
import { Path } from 'react-native-svg'
import { Provider } from 'react-redux'
import { changePartner } from '@/core/store/actions'
import { store } from '@/core/store/store'
import { mainTheme } from '@/theme/mainTheme'
import { IconBLK, type IconBLKProps } from './IconBLK'
import { IconSetProvider } from './iconSet'

const { colors, IconBLK: theme } = mainTheme()

async function draw(icon: IconBLKProps) {
  render(
    <Provider store={store}>
      <IconSetProvider>
        <IconBLK {...icon} />
      </IconSetProvider>
    </Provider>,
  )
  await waitFor(() => screen.UNSAFE_getByType(Path))
}

test('the drawings of a new partner replace those on screen; what they lack vanishes', async () => {
  const changeTo = (partner: string) => act(async () => void store.dispatch(changePartner(partner)))
  const readPaths = () => screen.UNSAFE_queryAllByType(Path).map(path => path.props.d)

  await draw({ name: 'sim_card' })
  const before = readPaths()
  await changeTo('duskvane')
  const after = readPaths()
  await changeTo('harvik')

  expect([before, after]).toEqual([[expect.any(String)], [expect.any(String)]])
  expect(after).not.toEqual(before)
  expect(readPaths()).toEqual([])
})

test.each([
  [undefined, theme.defaultColor],
  ['', theme.defaultColor],
  ['ERROR', colors.ERROR],
  ['NO_SUCH_COLOUR', theme.defaultColor],
  ['#46464780', '#46464780'],
  ['transparent', 'transparent'],
])('the colour %j is drawn as %s', async (color, drawn) => {
  await draw({ name: 'check', color })
  expect(screen.UNSAFE_getByType(Path).props.fill).toBe(drawn)
})
