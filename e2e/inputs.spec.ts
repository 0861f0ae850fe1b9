import { expect, test } from './journey'
import { openGallery } from './openGallery'

test('a field tells its error, and its icons leave the focus where it is', async ({ app }) => {
  await openGallery(app, 'Text inputs')
  const mail = app.getByTestId('input-error')
  await expect(mail).toHaveAccessibleDescription(/^Invalid e-mail address/)
  await expect(mail).toHaveAttribute('aria-invalid', 'true')

  await mail.fill('anna@company.com')
  await app.getByTestId('input-error-clear').click()
  await expect(mail).toHaveValue('')
  await expect(mail).toBeFocused()

  const password = app.getByTestId('input-password')
  await password.fill('secret')
  await expect(password).toHaveAttribute('type', 'password')
  await app.getByTestId('input-password-eye').click()
  await expect(password).not.toHaveAttribute('type', 'password')
  await expect(password).toBeFocused()
  await password.press('Tab')
  await expect(app.getByTestId('input-note')).toBeFocused()
})

test('the cursor of a masked number stays at its digit', async ({ app }) => {
  const field = app.getByTestId('auth_input_login')
  await field.pressSequentially('9123456789')
  await expect(field).toHaveValue('+7 (912) 345-67-89')
  for (const key of [...Array<string>(8).fill('ArrowLeft'), 'Backspace', 'Backspace', '0', '1']) await field.press(key)
  await expect(field).toHaveValue('+7 (910) 145-67-89')
})

test('the search runs from its button and from the keyboard, and can be cleared', async ({ app }) => {
  await openGallery(app, 'Search field')
  const field = app.getByTestId('search')
  const searched = app.getByTestId('searched')

  await field.fill(' anna ')
  await app.getByTestId('search-button').click()
  await expect(searched).toHaveText('Searched: anna')
  await expect(field).not.toBeFocused()

  await field.fill('berg')
  await field.press('Enter')
  await expect(searched).toHaveText('Searched: berg')

  await field.click()
  await app.getByTestId('search-clear').click({ delay: 300 }) // a calm hand: the bar must not move away meanwhile
  await expect(field).toHaveValue('')
  await expect(searched).toHaveText('Searched: ')
})

test('a list of 300,000 rows jumps to any of them, below the title of its day', async ({ app }) => {
  await openGallery(app, 'List')
  await expect(app.getByText('Client 1', { exact: true })).toBeVisible()
  await app.getByTestId('list-jump').click()

  const row = app.getByText('Client 150001', { exact: true })
  const title = app.getByText('Day 3751', { exact: true })
  await expect(row).toBeInViewport()
  await expect(title).toBeInViewport()
  await expect
    .poll(async () => ((await row.boundingBox())?.y ?? 0) - ((await title.boundingBox())?.y ?? 0))
    .toBeGreaterThan(40)
})
