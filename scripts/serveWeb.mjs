// Serves the built web app the way a real web server would: compressed, cacheable, one page for every address.
import { existsSync, readFileSync, statSync } from 'node:fs'
import { createServer } from 'node:http'
import { extname, join, normalize, relative } from 'node:path'
import { brotliCompressSync, constants, gzipSync } from 'node:zlib'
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
/** Nearly as small as it can be made, in a quarter of a second for the largest script. */
const brotli = file => brotliCompressSync(file, { params: { [constants.BROTLI_PARAM_QUALITY]: 9 } })
const packers = { br: brotli, gzip: gzipSync }
const packed = { br: new Map(), gzip: new Map() }

/** A path from outside never leaves the folder. */
function findFile(path) {
  const file = join(folder, normalize(`/${path}`))
  return existsSync(file) && statSync(file).isFile() ? file : join(folder, 'index.html')
}

function pack(file, encoding) {
  const known = packed[encoding]
  if (!known.has(file)) known.set(file, packers[encoding](readFileSync(file)))
  return known.get(file)
}

/** These carry a hash of their content in their names. */
const isLasting = file => /^(_expo|assets)\b/.test(relative(folder, file))

/** Port 0 takes any free one. */
export function serveWeb(port = 0) {
  const server = createServer((request, response) => {
    const file = findFile(decodeURIComponent(new URL(request.url, 'http://any').pathname))
    const type = types[extname(file)] ?? 'application/octet-stream'
    const caching = isLasting(file) ? 'public, max-age=31536000, immutable' : 'no-cache'
    const encoding = /\bbr\b/.test(request.headers['accept-encoding'] ?? '') ? 'br' : 'gzip'
    const headers = { 'Content-Type': type, 'Content-Encoding': encoding, 'Cache-Control': caching }
    response.writeHead(200, headers).end(pack(file, encoding))
  })
  return new Promise((resolve, reject) => {
    server.once('error', reject)
    server.listen(port, () => resolve(server))
  })
}
