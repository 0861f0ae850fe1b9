import { command, openCommand, type Command } from '../command'
import type { Company } from '../company/company'
import type { Person } from '../company/people'
import { maybe, oneOf, orNull, text } from '../fields'

const system = oneOf('android', 'ios')

export const session: Record<string, Command> = {
  login: openCommand(
    {
      username: text,
      password: maybe(text),
      qrtoken: maybe(text),
      authtoken: maybe(text),
      dvid: maybe(orNull(text)),
      partner: maybe(orNull(text)),
      os: system,
      appVersion: text,
    },
    ({ company, signIn }, { username, password, authtoken }) => {
      const login = username.split('@')[0]
      const person = company.people.find(one => one.login === login)
      const fits = person && (password === person.password || authtoken === `token-${login}`)
      if (!fits) return { error: 'WRONG_PASS_LOGIN' }
      signIn(person.login)
      return describeLogin(company, person)
    },
  ),
  bye: command({}, () => ({ response: {} })),
  domainstat: command({}, ({ company }) => ({ response: { accounts: company.people.length } })),
}

function describeLogin(company: Company, person: Person) {
  const all = person.role === 'a'
  return {
    r: person.role,
    partner: company.partner,
    tz: 'Europe/Moscow',
    tzo: -180,
    ed: 3,
    srv: ['push', 'analytics'],
    plg: ['history_notes', 'statistics_telnums'],
    vue: true,
    historyVersion: 2,
    rec_exp: 365,
    tariffExist: true,
    authtoken: `token-${person.login}`,
    accessRights: {
      dashboard: person.role !== 'r',
      history: { external: { calls: person.role !== 'r' }, inner: { calls: person.role !== 'r' }, my: { calls: true } },
      statistics: all && { numeric: true, rating: true, telnums: true },
      tariff: all,
    },
  }
}
