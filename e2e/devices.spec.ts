/*
 * Drives the gallery's picture and sound choices in a browser with a simulated microphone, then
 * inspects the files that the page produces. Wrappers around URL.createObjectURL and getUserMedia
 * record blobs and streams on window, and the tests read those lists from inside the page. The
 * wrappers are installed as an init script, because they have to be in place before the page's own
 * scripts take hold of these functions.
 */
import { expect, test } from './journey'
import { openGallery } from './openGallery'

test.use({
  launchOptions: {
    executablePath: process.env.BROWSER_PATH,
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
})

/** What the page has made into files, and the microphones that it was given. */
interface Traces {
  files: Blob[]
  microphones: MediaStream[]
}

test.beforeEach(async ({ page }) => {
  await page.addInitScript(() => {
    const traces: Traces = Object.assign(window, { files: [], microphones: [] })
    const makeAddress = URL.createObjectURL.bind(URL)
    URL.createObjectURL = (content: Blob) => {
      traces.files.push(content)
      return makeAddress(content)
    }
    const devices = navigator.mediaDevices
    // Bound, because the browser rejects getUserMedia when it is called without its MediaDevices
    // object.
    const ask = devices.getUserMedia.bind(devices)
    devices.getUserMedia = async wanted => {
      const microphone = await ask(wanted)
      traces.microphones.push(microphone)
      return microphone
    }
  })
})

test('a picture becomes a small square; a file that is no picture says so', async ({ app }) => {
  await openGallery(app, 'Photos and sounds')
  async function choose(file: string) {
    // The wait starts before the tap; otherwise the event could pass unnoticed.
    const chooser = app.waitForEvent('filechooser')
    await app.getByText('Choose a picture').click()
    await (await chooser).setFiles(file)
  }

  await choose('package.json')
  await expect(app.getByTestId('file')).toHaveText('unreadable')
  await app.waitForTimeout(500) // the button takes no tap so soon after the last one
  await choose('assets/images/app.png')
  await expect(app.getByTestId('file')).toContainText('photo.jpg, image/jpeg')
  const size = await app.evaluate(async () => {
    const photo = (window as unknown as Traces).files.at(-1)
    // An empty blob cannot be decoded, so a missing picture fails the test here.
    const { width, height } = await createImageBitmap(photo ?? new Blob())
    return [width, height]
  })
  expect(size).toEqual([400, 400])
})

test('a recording is real wav with what the microphone heard, and the microphone is let go', async ({ app }) => {
  await openGallery(app, 'Photos and sounds')
  await app.getByText('Record', { exact: true }).click()
  await app.waitForTimeout(2500)
  await app.getByText('Stop').click()
  await expect(app.getByTestId('file')).toContainText('greeting.wav, audio/x-wav')

  const sound = await app.evaluate(async () => {
    const file = (window as unknown as Traces).files.at(-1) ?? new Blob()
    // Decoding resamples to 16 kHz; the context's own length of one frame does not shorten the
    // sound.
    const heard = await new OfflineAudioContext(1, 1, 16_000).decodeAudioData(await file.arrayBuffer())
    return { seconds: heard.duration, loudest: Math.max(...heard.getChannelData(0)), bytes: file.size }
  })
  expect(sound.seconds).toBeGreaterThan(1.5)
  expect(sound.loudest).toBeGreaterThan(0.1)
  // Bytes per second times 300: 16-bit mono at 16 kHz gives 32,000 × 300 = 9.6 million, just below
  // the limit.
  expect((sound.bytes / sound.seconds) * 5 * 60, 'five minutes').toBeLessThan(10_000_000)

  await app.waitForTimeout(500)
  await app.getByText('Record', { exact: true }).click()
  await expect(app.getByText('Stop')).toBeVisible()
  await app.getByTestId('gallery-back').click()
  const findLive = () =>
    app.evaluate(() => {
      const tracks = (window as unknown as Traces).microphones.flatMap(microphone => microphone.getTracks())
      return tracks.map(track => track.readyState)
    })
  // One entry for each of the two recordings: the first was stopped, the second was still running
  // when the gallery was left.
  await expect.poll(findLive).toEqual(['ended', 'ended'])
})
