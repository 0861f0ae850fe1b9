import type { Page } from '@playwright/test'

/** Shows a group of the controls in place of the app, in the look that the page has now unless told otherwise. */
export async function openGallery(app: Page, group: string, look?: string) {
  const address = new URL(app.url())
  address.searchParams.set('gallery', '')
  if (look) address.searchParams.set('look', look)
  await app.goto(address.href)
  await app.getByTestId('gallery-look-en-US').click()
  await app.getByTestId(`gallery-${group}`).click()
}
