import type { IncomingMessage } from 'node:http'
import { buffer } from 'node:stream/consumers'

export interface FormFile {
  name: string
  type: string
  data: Buffer
}

/** The texts and files of a form, by their names. */
export async function readForm(request: IncomingMessage) {
  const headers = { 'Content-Type': request.headers['content-type'] ?? '' }
  const form = await new Response(await buffer(request), { headers }).formData()
  const texts: Record<string, string> = {}
  const files: Record<string, FormFile> = {}
  // The types of React Native hide that a form can be read.
  for (const [name, value] of form as unknown as Iterable<[string, string | File]>) {
    if (typeof value === 'string') texts[name] = value
    else files[name] = { name: value.name, type: value.type, data: Buffer.from(await value.arrayBuffer()) }
  }
  return { texts, files }
}
