import type { CSSProperties } from 'react'
import type { Picture as Draw } from './types'

/** The browser's own picture. The key keeps the one before out of a row that is used again. */
export const Picture: Draw = ({ source, style, isWhole, onLoad, onError }) => (
  <img
    key={source}
    src={source}
    alt=""
    onLoad={onLoad}
    onError={onError}
    style={{ objectFit: isWhole ? 'contain' : 'cover', ...(style as CSSProperties) }}
  />
)
