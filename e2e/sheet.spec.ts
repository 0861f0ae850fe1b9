import type { Page } from '@playwright/test'
import { expect, test } from './journey'
import { openGallery } from './openGallery'

const card = (app: Page, number: number) =>
  app.getByTestId('swiper-shown').getByRole('heading', { name: `Call ${number}` })
const sheet = (app: Page) => app.getByTestId('swiper-card')
const play = (app: Page) => app.getByTestId('player-play')

/** Seconds that the sound has played, as the slider tells them. */
const played = async (app: Page) => Number(await app.getByTestId('player-slider').getAttribute('aria-valuenow'))

async function drag(app: Page, right: number, down: number, restMs = 0) {
  await app.mouse.move(200, 450)
  await app.mouse.down()
  await app.mouse.move(200 + right, 450 + down, { steps: 8 })
  await app.waitForTimeout(restMs)
  await app.mouse.up()
}

test('a call is opened, played, passed over and closed; no sound outlives its card', async ({ app }) => {
  await openGallery(app, 'Card sheet')
  await app.getByTestId('call-3').click()
  await expect(card(app, 3)).toBeVisible()

  await expect(app.getByTestId('player-slider')).not.toHaveAttribute('aria-valuemax', '0')
  await app.getByTestId('player-slider').click() // in its middle
  await expect.poll(() => played(app)).toBeGreaterThan(1)
  const middle = await played(app)
  await play(app).click()
  await expect(play(app)).toHaveAccessibleName(/^Pause/)
  await expect.poll(() => played(app)).toBeGreaterThan(middle)
  await app.getByTestId('player-speed').click()
  await expect(app.getByTestId('player-speed')).toHaveAccessibleName('Speed ×1.25')

  await drag(app, -250, 0)
  await expect(card(app, 4)).toBeVisible()
  await expect(play(app)).toHaveAccessibleName(/^Play/)
  await expect.poll(() => played(app)).toBe(0)

  await play(app).click()
  await expect(play(app)).toHaveAccessibleName(/^Pause/)
  await drag(app, 0, 300)
  await expect(sheet(app)).toHaveCount(0)
  await expect.poll(() => app.evaluate(() => navigator.mediaSession.playbackState)).toBe('none')
})

/** Taps beside the card. The sheet ignores that until it has risen wholly. */
const closeBeside = (app: Page) =>
  expect(async () => {
    await app.mouse.click(200, 150)
    await expect(sheet(app)).toHaveCount(0, { timeout: 3_000 })
  }).toPass()

test('mouse, wheel and keys: turn the cards and close the sheet, each in its own way', async ({ app }) => {
  await openGallery(app, 'Card sheet')
  await app.getByTestId('call-3').click()
  await expect(card(app, 3)).toBeVisible()

  await app.keyboard.press('ArrowRight')
  await expect(card(app, 4)).toBeVisible()
  await app.mouse.move(200, 450)
  await app.mouse.wheel(0, 100)
  await expect(card(app, 5)).toBeVisible()
  await app.keyboard.press('ArrowLeft')
  await expect(card(app, 4)).toBeVisible()
  await drag(app, 0, 40) // too short a way
  await drag(app, 0, 150, 300) // a finger that rests doesn't fling the sheet away
  await expect(card(app, 4)).toBeVisible()
  await app.getByRole('slider', { name: 'Calls' }).press('ArrowRight')
  await expect(card(app, 5)).toBeVisible()
  await expect(sheet(app).getByRole('heading', { includeHidden: true })).toHaveCount(3)

  for (const close of [
    () => app.keyboard.press('Escape'),
    () => app.getByTestId('swiper-close').click(),
    () => closeBeside(app),
    () => app.goBack(),
  ]) {
    await expect(app.getByTestId('swiper-shown')).toBeInViewport({ ratio: 1 })
    await close()
    await expect(sheet(app)).toHaveCount(0)
    await app.getByTestId('call-3').click()
  }
})
