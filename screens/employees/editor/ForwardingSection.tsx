import { analyticsEvent } from '@/core/analytics/events'
import type { ForwardingSettings } from '@/core/requests/employees'
import { Forwarder } from './Forwarder'
import type { EmployeeForm } from './useEmployeeForm'

interface ForwardingEvents {
  switched: string
  kind: string
  delay: string
}

interface ForwardingSectionProps {
  form: EmployeeForm
  events?: ForwardingEvents
  scrollToMobile: () => void
}

/** Forwarding as a part of the form: once it is on, a missing mobile is an error that shows. */
export function ForwardingSection({ form, events, scrollToMobile }: ForwardingSectionProps) {
  const { forwarding } = form.values

  function change(next: ForwardingSettings) {
    if (events) report(forwarding, next, events)
    form.handleChange(next, 'forwarding')
    if (next.state) form.showError('phone')
  }
  return <Forwarder settings={forwarding} saveInfo={change} activateScroll={scrollToMobile} />
}

function report(old: ForwardingSettings, next: ForwardingSettings, { switched, kind, delay }: ForwardingEvents) {
  if (next.state !== old.state) analyticsEvent(switched, 'action', next.state ? 'on' : 'off')
  if (next.forward !== old.forward) analyticsEvent(kind, 'type', next.forward ? 'only_mobile' : 'all')
  if (next.delay !== old.delay) analyticsEvent(delay, 'timeout', next.delay ? `${next.delay}s` : 'none')
}
