/*
 * Sets a time in a dialog and checks that it is handed over when confirmed, and not when
 * cancelled.
 */
import { expect, test } from './journey'
import { openGallery } from './openGallery'

test('a time is chosen with keys, a click and the wheel, and only counts once it is confirmed', async ({ app }) => {
  await openGallery(app, 'Time of day')
  const open = app.getByText('Choose a time')
  const minutes = app.getByRole('dialog').getByTestId('minutes')

  await open.click()
  await app.getByRole('dialog').getByTestId('hours').focus()
  await app.keyboard.press('ArrowUp')
  await app.keyboard.press('ArrowUp') // 7 o'clock
  await minutes.getByText('32').click()
  await expect(minutes).toHaveAttribute('aria-valuenow', '32')
  await minutes.hover()
  await app.mouse.wheel(0, 120)
  // One turn of the wheel goes from 32 to 35, not to 33.
  await expect(minutes).toHaveAttribute('aria-valuenow', '35')
  await app.getByTestId('popup_action2').click()
  // The time comes as minutes since midnight, here 455.
  await expect(app.getByTestId('asked')).toHaveText(String(7 * 60 + 35))

  await app.waitForTimeout(500) // the button takes no tap so soon after the last one
  await open.click()
  await app.getByTestId('popup_cancel').click()
  // Cancelling leaves no time, not even the 455 from before.
  await expect(app.getByTestId('asked')).toHaveText('none')
})
