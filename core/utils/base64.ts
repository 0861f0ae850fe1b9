/** Loads a file and gives it as a "data:" address. */
export async function toBase64(url: string, method = 'GET'): Promise<string> {
  const reply = await fetch(url, { method })
  return readAsDataUrl(await reply.blob())
}

/**
 * Cuts the "data:" address at its first comma: "data:audio/wav;base64,UklGRg==" gives "audio/wav"
 * and "UklGRg==". Parameters after the type are dropped, and an address that does not match gives
 * two empty texts.
 */
export async function blobToBase64(blob: Blob): Promise<{ data: string; type: string }> {
  const [, type = '', data = ''] = /^data:([^;,]*)[^,]*,(.*)$/s.exec(await readAsDataUrl(blob)) ?? []
  return { data, type }
}

function readAsDataUrl(blob: Blob) {
  return new Promise<string>((resolve, reject) => {
    const reader = new FileReader()
    reader.onload = () => resolve(String(reader.result))
    reader.onerror = () => reject(reader.error)
    reader.readAsDataURL(blob)
  })
}
