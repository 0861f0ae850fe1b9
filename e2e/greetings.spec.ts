import type { Locator, Page } from '@playwright/test'
import type { SentEvent } from '../core/analytics/sentEvents'
import { expect, signIn, test } from './journey'
import { find, tap, walk } from './tap'

test.use({
  locale: 'en-US',
  launchOptions: {
    executablePath: process.env.BROWSER_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
})

interface SoundFile {
  name: string
  mimeType: string
  buffer: Buffer
}

const makeWav = (name: string, size = 200): SoundFile => ({
  name,
  mimeType: 'audio/wav',
  buffer: Buffer.concat([Buffer.from('RIFF\0\0\0\0WAVE'), Buffer.alloc(size - 12, 7)]),
})

/** Chooses a file once the press on a button has asked for one. */
async function chooseFile(app: Page, button: Locator, file: SoundFile) {
  const chooser = app.waitForEvent('filechooser')
  await button.click()
  await (await chooser).setFiles(file)
}

const says = (app: Page, text: string | RegExp) => expect(find(app, 'greeting_text')).toHaveText(text)

async function openGreeting(app: Page, tn = '74990000100') {
  await walk(app, 'tab_settings', 'settings_phones', `phone_${tn}`, 'phone_edit', 'phone_name')
  await walk(app, 'route_greeting', 'greeting_custom')
}

/** The page on which the company's own sounds are chosen. */
async function openOwnSounds(app: Page) {
  await openGreeting(app)
  await walk(app, 'greeting_custom', 'greeting_advice')
}

const playButton = (app: Page) => find(app, 'player-play')

test('a standard greeting is heard; one of the company is chosen, unticked and deleted', async ({
  signedIn: app,
  exchange,
}) => {
  test.slow() // three times to the catalogue and back
  const standard = app.waitForRequest(request => request.url().endsWith('/sys/getfile/media/greeting_std.wav'))
  await openGreeting(app)
  await standard
  await playButton(app).click()
  await expect(playButton(app)).toHaveAccessibleName(/^Pause/)

  await tap(find(app, 'greeting_custom'), find(app, 'greeting_catalog'))
  await expect(playButton(app)).toBeHidden()
  await tap(find(app, 'greeting_catalog'), find(app, 'media'))
  const holiday = app.getByRole('checkbox', { name: 'Holiday greeting.wav' })
  await holiday.click()
  await expect(holiday).toBeChecked()
  await expect(async () => {
    await holiday.click()
    await expect(holiday).not.toBeChecked({ timeout: 500 })
  }).toPass()

  await tap(app.getByRole('button', { name: 'Holiday greeting.wav' }), find(app, 'media_select'))
  await find(app, 'media_select').click()
  await expect(holiday).toBeChecked()
  await find(app, 'back').last().click()
  await says(app, 'Uploaded file:\nHoliday greeting.wav')

  await tap(find(app, 'greeting_catalog'), find(app, 'media'))
  await tap(app.getByRole('button', { name: 'Holiday greeting.wav' }), find(app, 'media_delete'))
  await tap(find(app, 'media_delete'), find(app, 'popup_action2'))
  exchange.control.add({
    command: 'removemediaincatalog',
    reply: { response: false },
    times: 1,
  })
  await find(app, 'popup_action2').click()
  await expect.poll(() => exchange.control.received.at(-1)?.['']).toBe('getmedialist')
  exchange.control.add({ command: 'getmedialist', reply: { error: 'BUSY' }, times: 1 })
  await tap(find(app, 'popup_action2'), app.getByText('File deleted')) // a refusal leaves the question open
  await expect(holiday).toHaveCount(0)
  expect(exchange.company.sounds).toHaveLength(3)
  await find(app, 'back').last().click()
  await says(app, /^Upload or record/)

  const said = await app.evaluate(() =>
    (globalThis as unknown as { sentEvents: SentEvent[] }).sentEvents.flatMap(({ to, name }) =>
      to === 'product' && name.startsWith('[melody library]') ? name.slice('[melody library] '.length) : [],
    ),
  )
  const opened = ['start button', 'open list']
  const chosen = ['choose from list', 'open menu', 'choose from menu', 'close list']
  const deleted = ['open menu', 'delete', 'accept delete', 'accept delete', 'close list']
  expect(said).toEqual([...opened, ...chosen, ...opened, ...deleted])
})

test('whatever goes wrong with a file is told, with a way to go on', async ({ signedIn: app, exchange }) => {
  test.slow() // five tries, one with more than 10 MB
  const { company, control } = exchange
  company.mostSounds = company.sounds.length + 1
  await openOwnSounds(app)
  const action = find(app, 'popup_action2')
  const tells = (text: string) => expect(app.getByRole('dialog').last()).toContainText(text)

  await chooseFile(app, find(app, 'greeting_upload'), makeWav('greeting.WAV'))
  await tells('Wrong file format')
  await chooseFile(app, action, makeWav('greeting.wav', 10 * 2 ** 20 + 1))
  await tells('up to 10 MB')

  control.add({
    command: 'getuploadtoken',
    reply: { response: { error: 'FORBIDDEN' } },
    times: 1,
  })
  await chooseFile(app, action, makeWav('09:05 "Hello".wav'))
  await tells('loading error')
  control.add({ command: 'uploadmedia', dropSocket: true, times: 1 })
  await action.click()
  await expect.poll(() => company.sounds.at(-1)?.name).toBe('09:05 "Hello".wav')
  await tells('loading error')
  await action.click() // only its answer was lost: a second one would be too many

  await says(app, /^The catalog is full.*Uploaded file:\n09:05 "Hello".wav$/s)
  await expect(find(app, 'greeting_upload')).toHaveCount(0)
  expect(company.sounds.at(-1)?.upload?.data).toHaveLength(200)
})

/** Answers for the user when the page asks for the microphone. */
async function answerWith(app: Page, answer: PermissionState) {
  await app.evaluate(state => {
    const { mediaDevices, permissions } = navigator
    const ask = MediaDevices.prototype.getUserMedia.bind(mediaDevices)
    permissions.query = async () => Object.assign(new EventTarget(), { state }) as PermissionStatus
    mediaDevices.getUserMedia = wanted =>
      state === 'granted' ? ask(wanted) : Promise.reject(new DOMException('', 'NotAllowedError'))
  }, answer)
}

test('a recording is heard and sent; a refused microphone is asked for again, a blocked one is not', async ({
  signedIn: app,
  exchange,
}) => {
  await answerWith(app, 'prompt')
  await openOwnSounds(app)
  const record = find(app, 'greeting_record')
  await record.click()
  await answerWith(app, 'granted')
  await tap(record, find(app, 'record'))
  await find(app, 'record').click()
  await expect(find(app, 'recorded_time')).toHaveText(/^00:01/)
  await find(app, 'record').click()

  const heard = app.getByRole('dialog')
  await heard.getByTestId('player-play').click()
  await expect(heard.getByTestId('player-play')).toHaveAccessibleName(/^Pause/)
  await find(app, 'popup_action2').click()
  await says(app, /^Uploaded file:\n\d\d:\d\d \d\d-\d\d-\d{4}\.wav$/)
  expect(exchange.company.sounds.at(-1)?.upload?.type).toBe('audio/x-wav')

  await app.clock.install()
  await tap(record, find(app, 'record'))
  await find(app, 'record').click()
  await expect(find(app, 'recorded_time')).toHaveText(/^00:01/)
  await app.clock.fastForward('05:20') // it ends before the exchange would refuse it
  await expect(heard.getByTestId('player-play')).toBeVisible()
  await find(app, 'popup_cancel').click()
  await app.clock.resume()

  await answerWith(app, 'denied')
  await expect(async () => {
    await record.click({ timeout: 500 })
    await expect(record).toBeDisabled({ timeout: 500 })
  }).toPass()
})

test('an older exchange plays what there is and names its web interface', async ({ app, exchange }) => {
  exchange.company.isOld = true
  exchange.control.add({ command: 'ivrs', reply: { error: 'UNKNOWN_COMMAND' } })
  await signIn(app, exchange, 'admin')
  await openGreeting(app, '74990000101')
  await expect(app.getByText('You can upload your autoresponder message through the')).toBeVisible()
  await expect(find(app, 'player-play')).toBeVisible()
  await find(app, 'greeting_custom').click()
  await expect(find(app, 'player-play')).toHaveCount(0)
  await expect(find(app, 'greeting_advice')).toHaveCount(0)
  await tap(find(app, 'back'), app.getByText('Self-service menu setting is possible only in'))
})
