import type { CanAddResult } from '@/core/requests/employees'
import { tell } from '@/core/router/messages'
import { callPartner } from './callPartner'

type Message = Record<'title' | 'text', string>

interface LimitWords {
  limit: Message
  /** More can be bought. */
  canBuy: Message
  /** The company has a manager of its own, who is to be called. */
  manager: string
}

/** Tells that the company's version allows no further employee, or department, and how the company gets more. */
export function tellLimit(status: CanAddResult['status'], { limit, canBuy, manager }: LimitWords) {
  const info = { canBuy, manager: { ...limit, text: manager }, changeVersion: limit }[status ?? 'changeVersion']
  void tell({
    ...(info ?? limit),
    icon: { name: 'warning' },
    close: '',
    action: status === 'manager' ? callPartner() : undefined,
  })
}
