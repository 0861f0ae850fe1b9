import type { Command } from './command'
import { session } from './commands/session'

export const commands: Partial<Record<string, Command>> = { ...session }
