import { serveWeb } from './serveWeb.mjs'

/**
 * Serves the built app to all journeys. APP_URL tries them on a running development server instead.
 * By this name the page comes from elsewhere, so that it can lose the network.
 */
export default async function serveForJourneys() {
  if (process.env.APP_URL) return
  const server = await serveWeb()
  process.env.APP_URL = `http://app.localhost:${server.address().port}`
  return () => server.close()
}
