import type { CSSProperties } from 'react'
import type { Picture as Draw } from './types'

/** The browser's own picture. The key keeps the one before out of a row that is used again. */
export const Picture: Draw = ({ source, style, isWhole, onError }) => (
  <img
    key={source}
    src={source}
    alt=""
    onError={onError}
    style={{ objectFit: isWhole ? 'contain' : 'cover', ...(style as CSSProperties) }}
  />
)
