import type { Command } from './command'
import { departments } from './commands/departments'
import { employees } from './commands/employees'
import { finance } from './commands/finance'
import { history } from './commands/history'
import { media } from './commands/media'
import { numbers } from './commands/numbers'
import { session } from './commands/session'
import { settings } from './commands/settings'
import { sims } from './commands/sims'
import { statistics } from './commands/statistics'

const groups = [session, history, employees, departments, numbers, media, sims, settings, statistics, finance]

export const commands = new Map<string, Command>(groups.flatMap(group => Object.entries(group)))
