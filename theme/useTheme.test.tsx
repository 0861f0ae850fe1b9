import { act, render, renderHook } from '@testing-library/react-native'
import { Text, useColorScheme } from 'react-native'

import { getTheme } from './getTheme'
import type { Theme } from './types'
import { useMyColorScheme } from './useMyColorScheme'
import { ThemeProvider, useStyles } from './useTheme'

test('another theme redraws what is on screen; styles are made once for each theme', () => {
  const makeStyles = jest.fn((theme: Theme) => ({ title: { color: theme.colors.TEXT } }))
  const Title = () => <Text style={useStyles(makeStyles).title}>Calls</Text>
  const shown = (scheme: 'light' | 'dark') => (
    <ThemeProvider value={getTheme('duskvane', scheme, 'ru-RU')}>
      <Title />
      <Title />
    </ThemeProvider>
  )

  const screen = render(shown('light'))
  const colors = (['light', 'dark', 'light'] as const).map(scheme => {
    screen.rerender(shown(scheme))
    return screen.getAllByText('Calls').map(title => title.props.style.color)
  })

  expect(colors).toEqual([
    ['#333333', '#333333'],
    ['#f2f2f2', '#f2f2f2'],
    ['#333333', '#333333'],
  ])
  expect(makeStyles).toHaveBeenCalledTimes(2)
})

test('"auto" overlooks a flip of the system’s scheme that lasts less than a moment', () => {
  jest.useFakeTimers()
  const hook = renderHook(() => useMyColorScheme('auto'))
  const schemes = (['light', 'dark', 'light', 'dark'] as const).map((scheme, index) => {
    jest.mocked(useColorScheme).mockReturnValue(scheme)
    hook.rerender({})
    act(() => jest.advanceTimersByTime(index === 1 ? 99 : 100))
    return hook.result.current
  })

  expect(schemes).toEqual(['light', 'light', 'light', 'dark'])
})
