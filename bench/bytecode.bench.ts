import { readdirSync, statSync } from 'node:fs'
import { exportApp } from '../scripts/tools.mjs'
import { print } from './browser'

async function measureBytecode() {
  const { ok, output } = await exportApp(['android'], 'android')
  if (!ok) throw new Error(output)
  const folder = 'build/android/_expo/static/js/android'
  const bundles = readdirSync(folder).filter(name => name.endsWith('.hbc'))
  const bytes = bundles.reduce((sum, name) => sum + statSync(`${folder}/${name}`).size, 0)
  print('Android bytecode', bytes / 1024 ** 2, 'MB', 8)
}

void measureBytecode()
