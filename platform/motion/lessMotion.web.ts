import type { WantsLessMotion } from './types'

const query = matchMedia('(prefers-reduced-motion: reduce)')

export const wantsLessMotion: WantsLessMotion = () => query.matches
