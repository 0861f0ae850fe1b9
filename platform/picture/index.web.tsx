import type { CSSProperties } from 'react'
import type { Picture as Draw } from './types'

/** The browser's own picture. The key keeps the one before out of a row that is used again. */
export const Picture: Draw = ({ source, style, onError }) => (
  <img key={source} src={source} alt="" onError={onError} style={{ objectFit: 'cover', ...(style as CSSProperties) }} />
)
