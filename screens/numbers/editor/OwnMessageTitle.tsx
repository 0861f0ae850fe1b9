import { useState } from 'react'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import type { RouteEditor } from './useRouteEditor'

/** Stands over the message of a route that had one of the company's own files. */
export function OwnMessageTitle({ editor, children }: { editor: RouteEditor; children: string }) {
  const [hadOwn] = useState(editor.route.custom)
  return hadOwn && <CommonTitle>{children}</CommonTitle>
}
