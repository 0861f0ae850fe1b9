const RETRY_MS = 3000

/** Brings a part of the app that is fetched when it's needed. A browser that was cut off asks again. */
export async function loadPart<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load()
  } catch {
    await new Promise(resolve => setTimeout(resolve, RETRY_MS))
    return loadPart(load)
  }
}
