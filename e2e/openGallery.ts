import type { Page } from '@playwright/test'

/** Shows a group of the controls in place of the app. */
export async function openGallery(app: Page, group: string, look = 'android') {
  await app.goto(`${process.env.APP_URL ?? ''}/?gallery&look=${look}`)
  await app.getByTestId('gallery-look-en-US').click()
  await app.getByTestId(`gallery-${group}`).click()
}
