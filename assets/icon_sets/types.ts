import type { Drawing } from '@/platform/vectorImage'
import type { IconName } from './names'

/** One partner's drawings. No set has them all. */
export type IconSet = { readonly [name in IconName]?: Drawing }
