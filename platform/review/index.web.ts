import type { AskForReview } from './types'

export const askForReview: AskForReview = async () => false
