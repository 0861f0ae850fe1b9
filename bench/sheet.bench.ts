import { drag } from '../e2e/touch'
import { print, withStage } from './browser'
import { FRAME_MS, watch } from './frames'

const TIMES = 5

void withStage(async ({ url, exchange, openPage }) => {
  const page = await openPage()
  const tools = await page.context().newCDPSession(page)
  const rest = () => page.waitForTimeout(600)
  // The recordings of the gallery lie at the address that the build names.
  await page.route('http://localhost:8090/**', async route => {
    const response = await route.fetch({ url: route.request().url().replace(':8090', `:${exchange.port}`) })
    await route.fulfill({ response })
  })
  await page.goto(`${url}/?gallery`)
  await page.getByTestId('gallery-Card sheet').tap()
  await page.getByTestId('call-3').waitFor()
  await page.waitForTimeout(1000)

  const open = async () => {
    await page.getByTestId('call-3').tap()
    await page.getByTestId('swiper-shown').waitFor()
    await rest()
  }
  await open() // fetches the sheet
  await page.getByTestId('swiper-close').tap()
  await rest()

  print(`Card sheet before a list of 5,000 rows: frames within ${FRAME_MS} ms`, 95, '% wanted')
  await watch(page, 'opened', open)
  await watch(page, 'dragged down, not far enough', async () => {
    for (let time = 0; time < TIMES; time++) {
      await drag(tools, [195, 400], [195, 480], 250)
      await rest()
    }
  })
  await watch(page, 'playing', async () => {
    await page.getByTestId('player-play').tap()
    await page.waitForTimeout(4000)
  })
  await watch(page, 'swiped to the next card', async () => {
    for (let time = 0; time < TIMES; time++) {
      await drag(tools, [330, 500], [90, 500], 150)
      await rest()
    }
  })
  const cards = page.getByTestId('swiper-card').getByRole('heading', { includeHidden: true })
  print('  cards drawn', await cards.count(), '', 3)
  await watch(page, 'flicked away', async () => {
    await drag(tools, [195, 400], [195, 600], 100)
    await page.getByTestId('swiper-card').waitFor({ state: 'detached' })
  })
})
