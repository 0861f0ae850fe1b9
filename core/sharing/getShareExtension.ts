/** The extension of a file name in small letters. */
export function getShareExtension(fileName: unknown): string {
  const [, extension = ''] = (typeof fileName === 'string' && /\.([^.]*)$/.exec(fileName)) || []
  return extension.toLowerCase()
}
