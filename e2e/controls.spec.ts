import { AxeBuilder } from '@axe-core/playwright'
import { expect, test } from './journey'
import { openGallery } from './openGallery'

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

test('a menu reports the choice and closes; Escape only closes it', async ({ app }) => {
  await openGallery(app, 'Switches, tabs, menus')
  const open = app.getByTestId('open-menu')
  const choices = app.getByRole('radio')

  await open.click()
  await app.getByRole('radio', { name: 'incoming' }).click()
  await expect(open).toHaveText('Calls: in')
  await expect(choices).toHaveCount(0)

  // The button takes no tap within half a second of the last one.
  await expect(async () => {
    if (!(await choices.count())) await open.click({ timeout: 1000 })
    await expect(app.getByRole('radio', { name: 'incoming' })).toBeChecked({ timeout: 1000 })
  }).toPass()
  await app.keyboard.press('Escape')
  await expect(choices).toHaveCount(0)
  await expect(open).toHaveText('Calls: in')
})
