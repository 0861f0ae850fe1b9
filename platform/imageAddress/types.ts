import type { ImageRequireSource } from 'react-native'

/** Where a picture of the app lies, for others to read; nothing when only image views find it. */
export type FindImageAddress = (image: ImageRequireSource) => string | undefined
