import { lazy } from 'react'
import { platform } from '@/platform/look'

const isWanted =
  process.env.EXPO_PUBLIC_RELEASE === 'false' && platform === 'web' && /[?&]gallery\b/.test(window.location.search)

/** For developers: `?gallery` in the address of a build for trying shows the controls in place of the app. */
export const Gallery = isWanted ? lazy(() => import('./GalleryApp')) : undefined
