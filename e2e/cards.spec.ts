/*
 * Walks through the card of a call in the real app: moving between calls, notes, the recording,
 * the black list and bookmarks. The tests share one way in: openLastMonth picks a period and works
 * out which calls the list shows, and openCard opens the first that fits. Each test then acts on
 * the page and compares the result with the exchange's own data. Several also change that data
 * behind the app's back or plan a failing answer, to see how the app copes.
 */
import type { Page } from '@playwright/test'
import type { Call } from '../demo-pbx/company/calls'
import { monthStart } from '../demo-pbx/company/clock'
import { moscow } from '../demo-pbx/company/company'
import { uidOf } from '../demo-pbx/company/findCalls'
import { formatPhone } from '../demo-pbx/company/phones'
import type { Exchange } from '../demo-pbx/exchange'
import { expect, test } from './journey'
import { giveUpWaiting, loseAnswer } from './loseAnswer'
import { tap } from './tap'

const card = (app: Page) => app.getByTestId('swiper-shown')
const menuItem = (app: Page, name: string) => app.getByRole('button', { name, exact: true })
const hasClient = ({ client }: Call) => client !== ''
/**
 * A call of zero seconds has no recording to fetch, so the player tests need a longer one.
 */
const hasRecord = ({ client, seconds }: Call) => client !== '' && seconds > 10

/** Chooses the last month, which has calls on every day of the year. Answers with the calls that the list shows. */
async function openLastMonth(app: Page, { company, control }: Exchange) {
  await app.getByTestId('tab_history').click()
  await app.getByTestId('history_period').click()
  await app.getByTestId('choice_last_month').click()
  const thisMonth = Date.parse(monthStart(0, moscow.offset))
  // Takes the latest request whose period ended before this month began; requests for the current
  // period don't count. Until one arrives, the poll below goes on.
  const findQuestion = () => control.received.findLast(({ end }) => Date.parse(String(end)) < thisMonth)
  await expect.poll(findQuestion).toBeTruthy()
  const { start, end } = findQuestion() ?? {}
  // The end is widened by 999 ms to take in the rest of its last second: 23:59:59 reaches
  // 23:59:59.999.
  const calls = [...company.calls.between(Date.parse(String(start)), Date.parse(String(end)) + 999)]
  // Calls with a callee are left out so that positions here match the rows of the list; openCard
  // relies on that.
  return calls.filter(({ callee }) => !callee)
}

/**
 * Also accepts a missing call, such as the next one after the last row, and gives the text for an
 * unknown number.
 */
const nameOf = (call: Call | undefined) => (call?.client ? formatPhone(call.client) : 'Номер не определен')

/** Opens the card of the first call of a kind. */
async function openCard(app: Page, exchange: Exchange, fits: (call: Call) => boolean) {
  const calls = await openLastMonth(app, exchange)
  // The same index is used for the row on the page and for the call. Without a match it is -1, no
  // call is found there, and the error below ends the test.
  const place = calls.findIndex(fits)
  await tap(app.getByTestId('call').nth(place), card(app))
  const call = calls[place]
  if (!call) throw new Error('There is no such call')
  // Proves that the card belongs to the expected call before a test goes on.
  await expect(card(app).getByTestId('card_client')).toContainText(nameOf(call))
  return { call, next: calls[place + 1] }
}

async function openMenu(app: Page, item: string) {
  await card(app).getByTestId('card_menu').click()
  await menuItem(app, item).click()
}

test('from a call to the next one, and to all calls of its client', async ({ signedIn: app, exchange }) => {
  const { call, next } = await openCard(app, exchange, hasClient)
  const client = card(app).getByTestId('card_client')
  await app.keyboard.press('ArrowRight')
  await expect(client).toContainText(nameOf(next))
  await app.keyboard.press('ArrowLeft')
  await expect(client).toContainText(nameOf(call))

  await client.dblclick()
  await expect(card(app)).toHaveCount(0)
  await expect(app.getByTestId('call').first()).toContainText(nameOf(call))
  // Leaves out requests with a last_call_id. What remains must be a single search, by the number
  // of this client.
  const searches = exchange.control.received.filter(asked => asked.search && !asked.last_call_id)
  expect(searches).toEqual([expect.objectContaining({ search: { formattedPhone: nameOf(call), phone: call.client } })])
})

test('a note is added, changed, refused and deleted', async ({ signedIn: app, exchange }) => {
  const { notes } = exchange.company
  const { call } = await openCard(app, exchange, hasRecord)
  const uid = uidOf(call)
  const field = app.getByTestId('note_text')
  const save = app.getByTestId('note_save')

  await openMenu(app, 'Добавить заметку')
  await expect(save).toBeDisabled()
  await field.fill('Перезвонить в четверг')
  // Opening a notification while the note is unsaved must not throw the text away: the app asks
  // first, and after cancelling the words are still in the field.
  const missed = { data: { date: new Date(call.start).toISOString(), data_from: call.client } }
  await app.evaluate(detail => dispatchEvent(new CustomEvent('push-opened', { detail })), missed)
  await app.getByTestId('popup_cancel').click()
  await expect(field).toHaveValue('Перезвонить в четверг')
  await save.click()
  await expect(app.getByText('Заметка добавлена')).toBeVisible()
  expect(notes.get(uid)).toBe('Перезвонить в четверг')

  const note = card(app).getByTestId('card_note')
  await expect(note).toContainText('Перезвонить в четверг')
  await tap(note, field)
  await field.fill('Перезвонить в пятницу')
  // Somebody else changes the note meanwhile. The app's look at the current note also fails once,
  // so it has to be repeated before the other text is shown.
  notes.set(uid, 'Уже перезвонили')
  exchange.control.add({ command: 'gethistory', times: 1, reply: { error: 'BUSY' } })
  await save.click()
  await app.getByText('Повторить попытку').click() // nothing is replaced before it has been looked at
  await expect(app.getByText('Уже перезвонили')).toBeVisible()
  await app.getByTestId('popup_cancel').click()
  // Cancelling the question leaves the other person's note alone.
  expect(notes.get(uid)).toBe('Уже перезвонили')
  // This time the saving itself fails once, after the user has agreed to replace the note; the
  // retry gets through because the fault is used up.
  exchange.control.add({ command: 'createorupdatenote', times: 1, reply: { error: 'FORBIDDEN' } })
  await save.click()
  await app.getByTestId('popup_action2').click() // replaces the other one
  await app.getByText('Повторить попытку').click()
  await expect(app.getByText('Заметка сохранена')).toBeVisible()
  expect(notes.get(uid)).toBe('Перезвонить в пятницу')

  await tap(note, field)
  await field.fill('Перезвонить в субботу')
  // The note vanishes from the exchange while the app still shows it.
  notes.delete(uid)
  await save.click()
  await expect(note).toContainText('Перезвонить в субботу') // nobody is asked about a note without words

  await tap(note, field)
  await field.fill('Не перезванивать')
  // The answer to this save gets lost, so the app can't know what the exchange holds. The next
  // save has to succeed without a question in between.
  await loseAnswer(exchange, 'createorupdatenote', save)
  await giveUpWaiting(app)
  await field.fill('Перезвонить в субботу')
  await save.click()
  await expect(app.getByText('Заметка сохранена')).toBeVisible()
  expect(notes.get(uid)).toBe('Перезвонить в субботу')

  await openMenu(app, 'Посмотреть заметку')
  await app.getByTestId('note_delete').click()
  await tap(app.getByTestId('popup_action2'), app.getByText('Заметка удалена'))
  expect(notes.has(uid)).toBe(false)
  await expect(note).toHaveCount(0)
  // With the note gone, the menu offers to add one again instead of viewing it.
  await card(app).getByTestId('card_menu').click()
  await expect(menuItem(app, 'Добавить заметку')).toBeVisible()
})

test('a recording is played at the second try, sped up and saved', async ({ signedIn: app, exchange }) => {
  const { call } = await openCard(app, exchange, hasRecord)
  const play = app.getByTestId('player-play')
  // Only the first request for the recording is aborted; the second click reaches the exchange.
  await app.route('**/*.wav', route => route.abort(), { times: 1 })
  // The wait starts before the click, or a quick failure could be missed.
  await Promise.all([app.waitForEvent('requestfailed'), play.click()])
  await expect(play).toHaveAccessibleName(/^Воспроизвести/)
  await play.click()
  const slider = app.getByTestId('player-slider')
  // A slider that has left zero shows that the recording is really playing.
  await expect.poll(async () => Number(await slider.getAttribute('aria-valuenow'))).toBeGreaterThan(0)
  await app.getByTestId('player-speed').click()
  await expect(app.getByTestId('player-speed')).toHaveAccessibleName('Скорость ×1.25')

  await app.getByTestId('player-share').click()
  // Begun before the menu item is clicked, so that the download event can't slip by.
  const download = app.waitForEvent('download')
  await menuItem(app, 'Скачать запись разговора').click()
  expect((await download).suggestedFilename()).toBe(`${uidOf(call)}.wav`)
  await expect(app.getByText('Запись разговора сохранена')).toBeVisible()
  // Sharing must not interrupt the player: its button still offers to pause.
  await expect(play).toHaveAccessibleName(/^Приостановить/)
})

test('a caller is put on the black list, beside those whom others have put there meanwhile', async ({
  signedIn: app,
  exchange,
}) => {
  const { company } = exchange
  // The number must not be listed yet, so that the entry expected at the end can only come from
  // this test.
  const { call } = await openCard(
    app,
    exchange,
    ({ client }) => client.startsWith('79') && !company.blackList.telnums[client],
  )
  await openMenu(app, 'Добавить в Черный список')
  await expect(app.getByTestId('blacklist_number')).toHaveValue(formatPhone(call.client))
  const { settings, telnums } = company.blackList
  // Put in after the form has opened. If the app saved a list it had read earlier, this entry
  // would be lost.
  company.blackList = { settings, telnums: { ...telnums, '79001112233': 'Реклама' } }

  // The reason has two lines; the line break must arrive as a space.
  await app.getByTestId('blacklist_reason').fill('Молчит\nв трубку')
  await app.getByTestId('blacklist_add').click()
  await expect(app.getByText('Номер добавлен в Черный список')).toBeVisible()
  await expect(app.getByTestId('blacklist_add')).toHaveCount(0)
  await expect(card(app)).toBeVisible()
  // The old entries, the one added meanwhile and the new one must all be there, with the settings
  // unchanged.
  const expected = { ...telnums, '79001112233': 'Реклама', [call.client]: 'Молчит в трубку' }
  expect(company.blackList).toEqual({ settings, telnums: expected })
})

test('a bookmark is there after a restart, on the card and in the list', async ({ signedIn: app, exchange }) => {
  await openCard(app, exchange, hasClient)
  const bookmark = card(app).getByTestId('card_bookmark')
  await bookmark.click()
  await expect(bookmark).toBeChecked()

  // A reload clears what the page held in memory, so the bookmark has to come from somewhere that
  // lasts.
  await app.reload()
  // The same condition picks the same call as before, the first one with a client.
  await openCard(app, exchange, hasClient)
  await expect(bookmark).toBeChecked()
  // Taking the bookmark off again shows that the restored one can still be switched.
  await bookmark.click()
  await expect(bookmark).not.toBeChecked()
})
