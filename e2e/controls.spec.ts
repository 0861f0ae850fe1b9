import { AxeBuilder } from '@axe-core/playwright'
import { expect, test } from './journey'
import { openGallery } from './openGallery'
import { tap } from './tap'

for (const [group, control] of [
  ['Headers', 'Working hours'],
  ['Titles and texts', 'Small print'],
  ['Rows', 'Numbers and schedules'],
  ['Buttons', 'Apply'],
  ['Switches, tabs, menus', 'Page 1'],
  ['Text inputs', 'With an error'],
  ['Search field', 'Finds as you type'],
  ['Empty and error states', 'No numbers'],
  ['Loading placeholders', 'Departments'],
  ['Avatars and images', 'In the editor'],
  ['List', 'Day 1'],
  ['Time of day', 'A time of day'],
  ['Charts', 'Arcs grow'],
  ['Photos and sounds', 'Record'],
] as const) {
  test(`${group}: nothing bars the way of a screen reader`, async ({ app }) => {
    await openGallery(app, group)
    await expect(app.getByText(control, { exact: true })).toBeVisible()

    // Contrast follows the operators' own colours.
    const { violations } = await new AxeBuilder({ page: app }).disableRules('color-contrast').analyze()
    const barriers = violations.filter(({ impact }) => impact === 'serious' || impact === 'critical')
    expect(barriers.map(({ id, nodes }) => [id, nodes.map(node => node.html)])).toEqual([])
  })
}

test('the shapes of what is still loading move', async ({ app }) => {
  await openGallery(app, 'Loading placeholders')
  await expect.poll(() => app.evaluate(() => document.getAnimations().length)).toBeGreaterThan(0)
})

test('for whoever wants less motion, pages come and load without any', async ({ signedIn: app, exchange }) => {
  await app.emulateMedia({ reducedMotion: 'reduce' })
  await tap(app.getByTestId('tab_settings'), app.getByTestId('settings_accounts'))
  exchange.control.add({ command: 'users', silent: true })
  await app.evaluate(() => {
    document.addEventListener('animationstart', ({ animationName }) => (document.title = animationName))
    document.title = 'still'
  })
  await tap(app.getByTestId('settings_accounts'), app.getByRole('progressbar'))
  await expect(app).toHaveTitle('still')
})

test.describe('on a narrow phone', () => {
  test.use({ viewport: { width: 360, height: 780 } })

  test('a long title is read whole between its buttons', async ({ app }) => {
    await openGallery(app, 'Headers')
    const title = app.getByRole('heading', { name: 'Departments and numbers with missed calls' })
    await expect.poll(() => title.evaluate(text => text.scrollHeight - text.clientHeight)).toBeLessThanOrEqual(0)
  })
})

test('a double tap on a row or a button counts once', async ({ app }) => {
  await openGallery(app, 'Rows')
  await app.getByTestId('row').dblclick()
  await expect(app.getByText('Opened 1 times')).toBeVisible()
  await app.waitForTimeout(500) // a second run would come now
  await expect(app.getByText('Opened 1 times')).toBeVisible()

  await app.getByTestId('gallery-back').click()
  await app.getByTestId('gallery-Buttons').click()
  await app.getByTestId('save').dblclick()
  await expect(app.getByText('Saved 1 times')).toBeVisible()
  await app.waitForTimeout(500)
  await expect(app.getByText('Saved 1 times')).toBeVisible()
})

test('a setting takes what is chosen from its list; Escape only closes the list', async ({ app }) => {
  await openGallery(app, 'Switches, tabs, menus')
  const setting = app.getByTestId('select')
  const list = app.getByRole('dialog')

  await setting.click()
  await list.getByRole('radio', { name: 'UTC+4 Yerevan' }).click()
  await expect(setting).toContainText('UTC+4 Yerevan')
  await expect(list).toHaveCount(0)

  await tap(setting, list.getByRole('radio', { name: 'UTC+4 Yerevan', checked: true }))
  await app.keyboard.press('Escape')
  await expect(list).toHaveCount(0)
  await expect(setting).toContainText('UTC+4 Yerevan')
})
