import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import { openGallery } from './openGallery'

const names = async (app: Page, count: number) =>
  (await app.getByTestId('drag-row').allTextContents()).slice(0, count).map(text => Number.parseInt(text.slice(9)))

test.beforeEach(async ({ app }) => {
  await openGallery(app, 'Rows in an order')
  await expect(app.getByTestId('drag-row')).toHaveCount(200)
})

test('a row goes where the mouse takes it by its handle, and the order is told once', async ({ app }) => {
  await app.getByTestId('drag-handle').first().hover()
  await app.mouse.down()
  await app.mouse.move(370, 400, { steps: 10 })
  await app.mouse.move(370, 560, { steps: 10 })
  await app.mouse.move(370, 360, { steps: 10 })
  await app.waitForTimeout(100)
  await expect(app.getByText('changed 0 times')).toBeVisible()
  await app.mouse.up()
  await expect(app.getByText('changed 1 times')).toBeVisible()
  expect(await names(app, 5)).toEqual([2, 3, 1, 4, 5])
})

test('a finger takes a row that it rests on, the page stands still, and scrolls at its edge', async ({ app }) => {
  const tools = await app.context().newCDPSession(app)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y = 0) =>
    tools.send('Input.dispatchTouchEvent', { type, touchPoints: type === 'touchEnd' ? [] : [{ x: 100, y }] })
  const title = app.getByText('They ring in this order')
  const before = await title.boundingBox()

  await touch('touchStart', 290) // the second row
  await app.waitForTimeout(500)
  for (let y = 290; y <= 600; y += 10) await touch('touchMove', y)
  expect(await title.boundingBox()).toEqual(before)

  await touch('touchMove', 840)
  await expect(title).not.toBeInViewport()
  await app.waitForTimeout(1000)
  await touch('touchEnd')
  await expect(app.getByText('changed 1 times')).toBeAttached()
  const order = await names(app, 200)
  expect(order.indexOf(2)).toBeGreaterThan(12)
  expect(order.filter(name => name !== 2)).toEqual(
    Array.from({ length: 200 }, (_, index) => index + 1).filter(name => name !== 2),
  )
})

test('arrow keys put a row elsewhere and keep it in sight', async ({ app }) => {
  const handle = app.getByRole('slider', { name: 'Employee 1', exact: true })
  await handle.focus()
  for (let place = 2; place <= 15; place++) {
    await app.keyboard.press('ArrowDown')
    await expect(handle).toHaveAttribute('aria-valuenow', String(place))
  }
  await expect(handle).toBeFocused()
  await expect(handle).toBeInViewport()
  await app.keyboard.press('ArrowUp')
  await expect(handle).toHaveAttribute('aria-valuenow', '14')
})
