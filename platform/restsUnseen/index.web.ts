import type { RestsUnseen } from './types'

const look: object = { contentVisibility: 'auto' }

export const restsUnseen: RestsUnseen = look
