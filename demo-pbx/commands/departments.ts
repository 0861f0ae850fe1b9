import { command, type Command } from '../command'
import { summarizeDepartment } from '../company/departments'
import { oneOf } from '../fields'

export const departments: Record<string, Command> = {
  groups: command({ compact: oneOf(true) }, ({ company }) => ({
    response: { groups: company.departments.map(summarizeDepartment) },
  })),
}
