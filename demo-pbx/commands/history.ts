import { command, type Caller, type Command } from '../command'
import type { Call } from '../company/calls'
import type { Company } from '../company/company'
import { formatPhone } from '../company/phones'
import { findCalls, idOf, uidOf, type CallFilter } from '../company/findCalls'
import { either, flag, listOf, maybe, number, oneOf, orNull, record, text, utcTime } from '../fields'

export const history: Record<string, Command> = {
  historyexists: command({ inner: maybe(flag) }, ({ company }, { inner = false }) => ({
    response: { exists: hasCalls(company, inner) },
  })),

  gethistory: command(
    {
      compact: oneOf(true),
      newApi: oneOf(true),
      owner: maybe(oneOf('company', 'my', 'inner')),
      start: utcTime,
      end: utcTime,
      Limit: maybe(number),
      dest: maybe(text),
      CallType: oneOf('all', 'in', 'out', 'missed', 'inner', 'noanswer'),
      last_call_id: maybe(orNull(text)),
      search: maybe(orNull(either(record({ query: text }), record({ formattedPhone: maybe(text), phone: text })))),
      counted: oneOf(1),
      via: maybe(listOf(text)),
      group: maybe(text),
      emotionality: oneOf('', 'emotional'),
      notes: oneOf(true),
    },
    (caller, request) => {
      const { search } = request
      const filter: CallFilter = {
        owner: request.owner ?? 'company',
        start: Date.parse(request.start),
        end: Date.parse(request.end) + 999, // the whole last second belongs to the period
        type: request.CallType,
        query: search ? ('query' in search ? search.query : search.phone) : '',
        side: request.dest ?? '',
        via: request.via ?? [],
        department: request.group ?? '',
        onlyEmotional: request.emotionality === 'emotional',
        before: request.last_call_id ?? undefined,
      }
      const { calls, counts } = findCalls(caller.company, caller.person, filter, request.Limit ?? Infinity)
      return { response: { Calls: groupByDay(caller, calls), Counts: counts } }
    },
  ),

  // A stored note is confirmed by an answer without a "response".
  createorupdatenote: command({ start: utcTime, uid: text, text, author: text }, ({ company }, { uid, text: note }) => {
    company.notes.set(uid, note)
    return {}
  }),
  deletenote: command({ start: utcTime, uid: text }, ({ company }, { uid }) => {
    company.notes.delete(uid)
    return {}
  }),

  getnamedfilters: command({}, ({ company }) => ({ response: Object.fromEntries(company.namedFilters) })),
  addnamedfilter: command({ data: namedFilter() }, ({ company }, { data }) => {
    const id = String(Math.max(0, ...[...company.namedFilters.keys()].map(Number)) + 1)
    company.namedFilters.set(id, data)
    return { response: {} }
  }),
  editnamedfilter: command({ data: namedFilter(), id: text }, ({ company }, { data, id }) => {
    if (!company.namedFilters.has(id)) return { error: 'NOT_FOUND' }
    company.namedFilters.set(id, data)
    return { response: {} }
  }),
  deletenamedfilter: command({ id: text }, ({ company }, { id }) =>
    company.namedFilters.delete(id) ? { response: {} } : { error: 'NOT_FOUND' },
  ),

  getcompanytelnums: command({}, ({ company }) => ({
    response: company.numbers.map(item => ({
      name: item.number,
      formattedName: formatPhone(item.number),
      tnn: item.name,
    })),
  })),
}

function hasCalls({ calls }: Company, inner: boolean) {
  for (const { callee } of calls.between(0, Date.now())) if ((callee !== undefined) === inner) return true
  return false
}

function namedFilter() {
  return record({ name: text, items: listOf(text) })
}

function groupByDay(caller: Caller, calls: Call[]) {
  const days = new Map<string, object[]>()
  for (const call of calls) {
    const day = new Date(call.start - caller.company.offset * 60_000).toISOString().slice(0, 10)
    days.set(day, [...(days.get(day) ?? []), describeCall(caller, call)])
  }
  return [...days]
}

function describeCall({ company, host }: Caller, call: Call) {
  const uid = uidOf(call)
  const common = {
    id: idOf(call),
    uid,
    s: new Date(call.start).toISOString(),
    t: call.type,
    o: call.side,
    l: call.person.login,
    d: call.seconds,
    w: call.waited,
    recordDuration: call.seconds * 1000,
    url: call.seconds ? `http://${host}/records/${uid}.wav` : '',
    emotion: call.emotional || undefined,
    nt: company.notes.get(uid),
  }
  if (call.callee) return { ...common, n: call.person.name, tn: call.callee.login, ftn: call.callee.login }
  return {
    ...common,
    n: call.department?.name ?? call.person.name,
    tn: call.client,
    ftn: call.client ? formatPhone(call.client) : 'anonymous',
    fr: call.side === 'onduty' || call.side === 'group' ? formatPhone(call.person.mobile) : undefined,
    via: call.via.number,
    fvia: formatPhone(call.via.number),
    viaName: call.via.name,
    grade: call.grade,
    calltrack: call.source,
  }
}
