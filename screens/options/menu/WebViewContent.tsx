import { WebPage } from '@/platform/webPage'
import { Page } from '@/ui/Page'

export interface WebViewContentProps {
  uri?: string
}

/** A page of the web; whatever isn't one stays empty. */
export function WebViewContent({ uri = '' }: WebViewContentProps) {
  return (
    <Page>
      <WebPage url={uri} style={{ flex: 1, minHeight: 600 }} />
    </Page>
  )
}
