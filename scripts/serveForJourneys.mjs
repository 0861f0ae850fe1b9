import { serveWeb } from './serveWeb.mjs'

/** Serves the built app to all journeys. APP_URL tries them on a running development server instead. */
export default async function serveForJourneys() {
  if (process.env.APP_URL) return
  const server = await serveWeb()
  process.env.APP_URL = `http://localhost:${server.address().port}`
  return () => server.close()
}
