/** The address of a page that may be shown, and the origin that its messages come from. */
export function readPageAddress(url: string) {
  if (!URL.canParse(url)) return undefined
  const { protocol, origin } = new URL(url)
  return ['https:', 'http:'].includes(protocol) ? { url, origin } : undefined
}
