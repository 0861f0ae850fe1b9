export interface RoundImageProps {
  /** A local picture, or the address of an employee's avatar. */
  src: string
  size?: number
  /** Its first character picks the letter shown while there is no picture. */
  name?: string
  /** Told whether the exchange holds a picture. */
  onLoad?: (found: boolean) => void
  /** Always ask the exchange, whatever is remembered. */
  noLocalCashe?: boolean
  /** Another number: ask again. */
  extraData?: number
  indicator?: 'active' | 'disabled'
  isBigIndicator?: boolean
  /** A spinner in place of the letter until the exchange has answered. */
  isLoaderIndicator?: boolean
}

/** The round picture of an employee. */
export function RoundImage(props: RoundImageProps) {
  return null
}
