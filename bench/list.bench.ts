import { print, withStage } from './browser'
import { measureFlings } from './scrolling'

/** Rows without any script behind them: what the machine that measures can do at all. */
const plainRows = '<div data-testid="list-row" style="height:1000px">A row</div>'.repeat(30)
const plainPage = `<div data-testid="list"><div style="height:800px;overflow:auto">${plainRows}</div></div>`

void withStage(async ({ url, openPage }) => {
  const page = await openPage()
  await page.goto(`${url}/?gallery`)
  await page.getByTestId('gallery-List').dispatchEvent('click')
  await page.getByTestId('list-row').first().waitFor()
  await page.waitForTimeout(1000)

  const watched = { list: 'list', row: 'list-row' }
  const { blankFrames, percentInTime, mostElements } = await measureFlings(page, watched)
  print('300,000 rows, fast fling: blank frames', blankFrames, '', 0)
  print('frames within 25 ms', percentInTime, '%   (at least 95)')
  print('page elements of the list', mostElements, '', 400)

  await page.setContent(plainPage)
  print('frames within 25 ms without any script', (await measureFlings(page, watched)).percentInTime, '%')
})
