import { readdirSync } from 'node:fs'

jest.setTimeout(600_000)

// One run for all journeys: most of its time goes into loading the app.
for (const name of readdirSync('e2e/phone/journeys')) jest.requireActual(`./journeys/${name}`)
