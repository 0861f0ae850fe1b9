import { readFileSync } from 'node:fs'
import { createRequire } from 'node:module'
import type { Page } from '@playwright/test'
import { prepareZXingModule, writeBarcode } from 'zxing-wasm/writer'

const file = createRequire(__filename).resolve('zxing-wasm/writer/zxing_writer.wasm')
prepareZXingModule({ overrides: { wasmBinary: new Uint8Array(readFileSync(file)).buffer } })

/**
 * Gives the page a camera that it has to ask for. It sees a white wall, until a code is held before it.
 * Call it before the page is opened.
 */
export async function installCamera(page: Page) {
  await page.addInitScript(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 480 })
    const view = canvas.getContext('2d')
    const code = Object.assign(new Image(), { id: 'code' })
    setInterval(() => {
      if (!view) return
      view.fillStyle = 'white'
      view.fillRect(0, 0, 640, 480)
      if (code.src) view.drawImage(code, 140, 60, 360, 360)
    }, 50)
    Object.assign(window, { codeBeforeCamera: code })
    navigator.permissions.query = async () => Object.assign(new EventTarget(), { state: 'prompt' }) as PermissionStatus
    navigator.mediaDevices.getUserMedia = async () => canvas.captureStream()
  })
}

export async function holdBeforeCamera(page: Page, text: string) {
  const { svg } = await writeBarcode(text, { format: 'QRCode' })
  await page.evaluate(
    source => {
      const { codeBeforeCamera } = window as unknown as { codeBeforeCamera: HTMLImageElement }
      codeBeforeCamera.src = source
    },
    `data:image/svg+xml,${encodeURIComponent(svg)}`,
  )
}
