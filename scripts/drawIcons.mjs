// Draws the app's icons anew from the shapes below: node scripts/drawIcons.mjs
import { chromium } from '@playwright/test'
import { findBrowser } from './browser.mjs'

const BACKGROUND = '#17324D'

/** A "b" that connects the points of a switchboard; 100 units wide. */
const sign = colour => `
  <g fill="none" stroke="${colour}" stroke-width="9" stroke-linecap="round" stroke-linejoin="round">
    <path d="M28 24 V76 H72 V50 H28" />
  </g>
  <g fill="${colour}" opacity=".55"><circle cx="50" cy="24" r="4.5" /><circle cx="72" cy="24" r="4.5" /></g>`

const inMiddle = (shapes, scale) =>
  `<g transform="translate(${50 - 50 * scale} ${50 - 50 * scale}) scale(${scale})">${shapes}</g>`

const square = (radius, frame = '') =>
  `<rect x="1" y="1" width="98" height="98" rx="${radius}" fill="${BACKGROUND}" ${frame} />`

const icons = {
  // iOS cuts the corners itself and takes no transparent ones.
  'assets/app/icon.png': [
    1024,
    `<rect width="100" height="100" fill="${BACKGROUND}" />${inMiddle(sign('white'), 0.8)}`,
  ],
  // Android may cut away everything but the middle two thirds.
  'assets/app/foreground.png': [1024, inMiddle(sign('white'), 0.5)],
  'assets/app/notice.png': [96, inMiddle(sign('white'), 1.15)],
  'assets/app/favicon.png': [64, `${square(20)}${inMiddle(sign('white'), 0.85)}`],
  // The frame keeps it apart from a splash screen of the same colour.
  'assets/images/app.png': [480, `${square(22, 'stroke="white" stroke-width="2"')}${inMiddle(sign('white'), 0.8)}`],
}

const browser = await chromium.launch({ executablePath: findBrowser(), args: ['--no-sandbox'] })
for (const [path, [size, shapes]] of Object.entries(icons)) {
  const page = await browser.newPage({ viewport: { width: size, height: size } })
  await page.setContent(
    `<style>body { margin: 0 }</style><svg viewBox="0 0 100 100" width="${size}" height="${size}" display="block">${shapes}</svg>`,
  )
  await page.screenshot({ path, omitBackground: true })
}
await browser.close()
