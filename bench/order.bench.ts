import { drag } from '../e2e/touch'
import { print, withStage } from './browser'
import { FRAME_MS, watch } from './frames'

void withStage(async ({ url, openPage }) => {
  const page = await openPage()
  const tools = await page.context().newCDPSession(page)
  await page.goto(`${url}/?gallery`)
  await page.getByTestId('gallery-Rows in an order').tap()
  await page.getByTestId('drag-row').nth(199).waitFor({ state: 'attached' })
  await page.waitForTimeout(1000)

  const box = await page.getByTestId('drag-handle').nth(1).boundingBox()
  const x = (box?.x ?? 0) + 15
  const y = (box?.y ?? 0) + 15
  print(`A row dragged among 200: frames within ${FRAME_MS} ms`, 95, '% wanted')
  await watch(page, 'past its neighbours', () => drag(tools, [x, y], [x, 700], 1500))
  await page.waitForTimeout(1000)
  await watch(page, 'on to the edge, where the page scrolls', () => drag(tools, [x, y], [x, 835], 4000))
})
