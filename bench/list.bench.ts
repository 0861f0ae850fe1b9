import { print, withStage } from './browser'
import { measureFlings } from './scrolling'

void withStage(async ({ url, openPage }) => {
  const page = await openPage()
  await page.goto(`${url}/?gallery`)
  await page.getByTestId('gallery-List').click()
  await page.getByTestId('list-row').first().waitFor()
  await page.waitForTimeout(1000)

  const { blankFrames, percentInTime, mostElements } = await measureFlings(page, { list: 'list', row: 'list-row' })
  print('300,000 rows, fast fling: blank frames', blankFrames, '', 0)
  print('frames within 25 ms', percentInTime, '%   (at least 95)')
  print('page elements of the list', mostElements, '', 400)
})
