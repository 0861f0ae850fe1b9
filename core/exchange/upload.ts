import { appendFile } from '@/platform/files'
import type { LocalFile } from '@/platform/files/types'
import { startGuard } from './guard'
import type { Answer } from './types'

interface Upload {
  url: string
  /** Stand in the form before the file, in this order. */
  fields: Record<string, string>
  /** The file's own place in the form. */
  fileField: string
  file: LocalFile
}

interface UploadReply {
  /** Of HTTP: each service has its own idea of what it means. */
  status: number
  /** Nothing when the service has sent something else. */
  json: unknown
}

/** Posts a file as a form, within the usual 25 s. Always settles; "offline" is every way of not getting there. */
export async function upload({ url, fields, fileField, file }: Upload): Promise<Answer<UploadReply>> {
  const form = new FormData()
  Object.entries(fields).forEach(([name, value]) => form.append(name, value))
  try {
    await appendFile(form, fileField, file)
  } catch {
    return { ok: false, reason: 'offline' }
  }
  return send('POST', url, form)
}

/** Takes back what was uploaded there. */
export const removeUpload = (url: string) => send('DELETE', url)

/** The older way to ask a server: on phones it alone sends a file without a copy in memory. */
function send(method: 'POST' | 'DELETE', url: string, form?: FormData): Promise<Answer<UploadReply>> {
  return new Promise(resolve => {
    const request = new XMLHttpRequest()
    const end = (answer: Answer<UploadReply>) => {
      endGuard()
      resolve(answer)
    }
    const endGuard = startGuard(() => {
      resolve({ ok: false, reason: 'timeout', mayBeDone: true })
      request.abort()
    })
    request.onload = () => end({ ok: true, data: { status: request.status, json: readJson(request.responseText) } })
    request.onerror = () => end({ ok: false, reason: 'offline', mayBeDone: true })
    request.open(method, url)
    request.send(form)
  })
}

function readJson(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
