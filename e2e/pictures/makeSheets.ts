import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { chromium } from '@playwright/test'
import { partsFolder, sheetsFolder, views } from './views'

/** Four pictures side by side are as much as an eye or a model can read. */
const style = `
  body { display: grid; grid-template-columns: repeat(4, 375px); gap: 8px; margin: 8px; background: #777; font: 14px sans-serif }
  img { display: block; max-width: 100% }`

/** Lays the pictures of each screen on a sheet of its own. */
export default async function makeSheets() {
  const browser = await chromium.launch({ executablePath: process.env.BROWSER_PATH })
  const page = await browser.newPage({ viewport: { width: 1540, height: 800 } })
  for (const screen of readdirSync(partsFolder)) {
    const pictures = views.map(({ name }) => `<div>${name}${draw(`${partsFolder}/${screen}/${name}.png`)}</div>`)
    await page.setContent(`<style>${style}</style>${pictures.join('')}`)
    await page.screenshot({ path: `${sheetsFolder}/${screen}.png`, fullPage: true })
  }
  await browser.close()
}

const draw = (file: string) =>
  existsSync(file) ? `<img src="data:image/png;base64,${readFileSync(file).toString('base64')}">` : ': none'
