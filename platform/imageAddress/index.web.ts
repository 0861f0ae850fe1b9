import type { FindImageAddress } from './types'

/** The bundler puts an object in the picture's place that turns into its address. */
export const findImageAddress: FindImageAddress = image => String(image)
