import { AxeBuilder } from '@axe-core/playwright'
import { expect, signIn, test } from './journey'
import { openGallery } from './openGallery'
import { tap } from './tap'

for (const look of ['android', 'ios']) {
  test(`${look} look: a screen reader hears the name of each popup`, async ({ app }) => {
    await openGallery(app, 'Popups', look)
    for (const [example, name] of [
      ['Error', 'Something went wrong. Please try again.'],
      ['Action list with a title', 'Call'],
      ['Row menu', '+7 (900) 000-00-01'],
      ['Offer', 'Two months for the price of one'],
    ] as const) {
      const popup = app.getByRole('dialog', { name, exact: true })
      await tap(app.getByTestId(`open-${example}`), popup)
      await expect(popup).toBeFocused()
      await app.keyboard.press('Escape')
      await expect(popup).toHaveCount(0)
    }
  })
}

for (const look of ['android', 'ios']) {
  test(`${look} look: a choice by keyboard; a touch beside it closes it and presses nothing`, async ({ app }) => {
    await openGallery(app, 'Popups', look)
    const opener = app.getByTestId('open-Choice')
    const chosen = app.getByRole('dialog', { name: 'Select' }).getByRole('radio', { name: 'This week', checked: true })
    await opener.press('Enter')
    await expect(chosen).toBeFocused()
    await app.keyboard.press('ArrowUp')
    await app.keyboard.press('ArrowUp')
    await expect(app.getByRole('button', { name: 'Other days' })).toBeFocused()
    await app.keyboard.press('ArrowUp')
    await app.keyboard.press('ArrowUp')
    await app.keyboard.press('Space')
    await expect(chosen).toHaveCount(0)
    await expect(opener).toBeFocused()

    await tap(opener, chosen)
    await expect(chosen).toBeInViewport({ ratio: 1 })
    const { x, y } = (await app.getByTestId('open-Error').boundingBox()) ?? { x: 0, y: 0 }
    await app.waitForTimeout(1000) // rows ignore a tap that comes right after another one
    await app.touchscreen.tap(x + 50, y + 10)
    await expect(chosen).toHaveCount(0)
    await app.waitForTimeout(500) // a row acts a moment after its press
    await expect(app.getByRole('dialog')).toHaveCount(0)
  })
}

test('a sound inside a popup: touching it closes nothing, and quick jumps of a headset add up', async ({ app }) => {
  await app.addInitScript(() => {
    navigator.mediaSession.setActionHandler = (action, jump) =>
      action === 'seekforward' && Object.assign(globalThis, { jump })
  })
  await openGallery(app, 'Popups')
  await app.getByTestId('open-Message with a player').click()
  const slider = app.getByTestId('player-slider')
  await expect(slider).not.toHaveAttribute('aria-valuemax', '0')
  expect((await slider.boundingBox())?.width).toBeGreaterThan(100)
  await app.getByText('0:00').click()
  await slider.click() // in its middle
  await expect(slider).toHaveAttribute('aria-valuenow', '3')

  await app.evaluate(() => {
    const { jump } = globalThis as unknown as { jump: MediaSessionActionHandler }
    jump({ action: 'seekforward', seekOffset: 1 })
    jump({ action: 'seekforward', seekOffset: 1 })
  })
  await expect(slider).toHaveAttribute('aria-valuenow', '5')
})

test('a long message can be read to its end by keyboard', async ({ app }) => {
  await openGallery(app, 'Popups')
  await app.getByTestId('open-Long message').click()
  await expect(app.getByRole('dialog', { name: 'News' })).toBeFocused()
  await app.keyboard.press('Tab')
  await app.keyboard.press('End')
  await expect(app.getByText('Day 30')).toBeInViewport()

  const { violations } = await new AxeBuilder({ page: app }).include('[role=dialog]').analyze()
  expect(violations.map(({ id, nodes }) => [id, nodes.map(node => node.html)])).toEqual([])
})

test('of two popups the way back closes the upper one; the focus returns to where it was', async ({ app }) => {
  await openGallery(app, 'Popups')
  const opener = app.getByTestId('open-Action list')
  const list = app.getByRole('dialog', { name: 'Select' })
  const question = app.getByRole('dialog', { name: 'Delete the employee?' })

  await opener.press('Enter')
  const row = list.getByRole('button', { name: 'Delete the employee' })
  await row.press('Enter')
  await expect(question).toBeFocused()

  await app.keyboard.press('Escape')
  await expect(question).toHaveCount(0)
  await expect(row).toBeFocused()
  await app.goBack()
  await expect(list).toHaveCount(0)
  await expect(opener).toBeFocused()
})

test('signed out and offline: the alert opens and leaves the form as it was', async ({ app, exchange, context }) => {
  await app.getByTestId('auth_input_login').waitFor()
  await context.setOffline(true)
  await signIn(app, exchange, 'admin')
  const alert = app.getByRole('dialog', { name: 'Нет соединения с интернетом' })
  await expect(alert).toBeFocused()

  await app.mouse.click(10, 10)
  await expect(alert).toHaveCount(0)
  await expect(app.getByTestId('auth_input_login')).toHaveValue(`admin@${exchange.domain}`)
})

test('signed in: a call held long shows its menu, offline too', async ({ inHistory: app, context }) => {
  const call = app.getByTestId('call').first()
  await call.waitFor()
  // The menu is fetched ahead, while there is a connection.
  await app.waitForFunction(() => performance.getEntriesByType('resource').some(({ name }) => /IosDropDown/.test(name)))
  await context.setOffline(true)

  await call.click({ delay: 800 })
  const menu = app.getByRole('dialog')
  await expect(menu.getByRole('button').first()).toBeVisible()
  await app.keyboard.press('Escape')
  await expect(menu).toHaveCount(0)
  await expect(call).toBeVisible()
})
