/*
 * Checks that the page puts something inside its root element.
 */
import { expect, test } from './journey'

test('the app opens', async ({ app }) => {
  await expect(app.locator('#root')).not.toBeEmpty()
})
