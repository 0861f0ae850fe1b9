import type { AppWidth } from './types'

export const appWidth: AppWidth = windowWidth => windowWidth
