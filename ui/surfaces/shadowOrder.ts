import type { Constants } from '@/theme/types'

/**
 * Android draws raised views last, whatever their order. What has to lie over the background that casts a shadow is
 * raised as well; without a background of its own it casts none.
 */
export const aboveShadow = ({ androidShadows }: Constants) => ({ elevation: androidShadows.elevationSemiBig })
