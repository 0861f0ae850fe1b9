import { useState } from 'react'
import type { DimensionValue } from 'react-native'
import { Picture } from '@/platform/picture'

interface PopupImageProps {
  source: string
  height: DimensionValue
  isWhole?: boolean
}

/** The picture over a message. One that can't be loaded leaves no gap. */
export function PopupImage({ source, height, isWhole }: PopupImageProps) {
  const [broken, setBroken] = useState<string>()
  if (broken === source) return null
  return (
    <Picture source={source} isWhole={isWhole} style={{ width: '100%', height }} onError={() => setBroken(source)} />
  )
}
