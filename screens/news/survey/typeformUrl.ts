/** How each kind of embedding is named in the address. */
const kinds = {
  widget: 'embed-widget',
  popup: 'popup-blank',
  slider: 'popup-drawer',
  popover: 'popup-popover',
  'side-tab': 'popup-side-panel',
}

export interface TypeformOptions {
  /** Address of the form. */
  url: string
  /** Fields that travel along with the answers, unseen. */
  hidden?: Record<string, string>
  /** Only with one of these the options below count. */
  type?: string
  source?: string
  /** For trying: nothing is tracked, no answer is stored. */
  enableSandbox?: boolean
  hideHeaders?: boolean
  hideFooter?: boolean
}

export function getTypeformUrl({ url, hidden = {}, type, ...options }: TypeformOptions): string {
  const kind = new Map(Object.entries(kinds)).get(type ?? '')
  const query = kind ? `?${describe(kind, options)}` : ''
  const fields = Object.entries(hidden).map(field => field.join('='))
  return encodeURI(`${url}${query}${fields.length ? `#${fields.join('&')}` : ''}`)
}

const describe = (
  kind: string,
  { source, enableSandbox, hideHeaders = false, hideFooter = false }: Partial<TypeformOptions>,
) =>
  [
    'typeform-medium=embed-sdk',
    'typeform-medium-version=next',
    `typeform-embed=${kind}`,
    source && `typeform-source=${source}`,
    enableSandbox && 'disable-tracking=true&__dangerous-disable-submissions=true',
    `embed-hide-headers=${hideHeaders}`,
    `embed-hide-footer=${hideFooter}`,
  ]
    .filter(Boolean)
    .join('&')
