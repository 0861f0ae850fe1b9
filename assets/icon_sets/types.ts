import type { Drawing } from '@/platform/vectorImage'
import type { IconName } from './names'
import type { sets } from './sets'

/** One partner's drawings. No set has them all. */
export type IconSet = { readonly [name in IconName]?: Drawing }

export type IconSets = { readonly [name in keyof typeof sets]: IconSet }
