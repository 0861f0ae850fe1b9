// Serves the built web app the way a real web server would: compressed, and with one page for every address.
import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join, normalize } from 'node:path'
import { gzipSync } from 'node:zlib'
import { root } from './tools.mjs'

const folder = join(root, 'build/web')
const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.jpg': 'image/jpeg',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
}
const packed = new Map()

/** A path from outside never leaves the folder. */
function findFile(path) {
  const file = join(folder, normalize(`/${path}`))
  return existsSync(file) && statSync(file).isFile() ? file : join(folder, 'index.html')
}

function pack(file) {
  if (!packed.has(file)) packed.set(file, gzipSync(readFileSync(file)))
  return packed.get(file)
}

/** Port 0 takes any free one. */
export function serveWeb(port = 0) {
  const server = createServer((request, response) => {
    const file = findFile(decodeURIComponent(new URL(request.url, 'http://any').pathname))
    const type = types[extname(file)] ?? 'application/octet-stream'
    response.writeHead(200, { 'Content-Type': type, 'Content-Encoding': 'gzip' }).end(pack(file))
  })
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, () => resolve(server))
  })
}
