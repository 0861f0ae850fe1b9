import { command, openCommand, type Command } from '../command'
import { crmTexts } from '../company/crms'
import { greet } from '../company/greetings'
import { greetingTexts } from '../company/greetingTexts'
import { describeSubscribers } from '../company/sims'
import { takeQrToken, tokenOf } from '../company/tokens'
import type { Company } from '../company/company'
import type { Person, Role } from '../company/people'
import { maybe, oneOf, orNull, text } from '../fields'

export const session: Record<string, Command> = {
  login: openCommand(
    {
      username: text,
      password: maybe(text),
      qrtoken: maybe(text),
      authtoken: maybe(text),
      dvid: maybe(orNull(text)),
      partner: maybe(orNull(text)),
      os: oneOf('android', 'ios'),
      appVersion: text,
    },
    ({ company, session, host }, { username, password, authtoken, qrtoken }) => {
      const person = findPerson(company, username)
      if (!person) return { error: 'WRONG_PASS_LOGIN' }
      const refusal = qrtoken ? takeQrToken(person, qrtoken) : undefined
      if (refusal) return { error: refusal }
      const known = qrtoken || password === person.password || authtoken === tokenOf(person)
      if (!known) return { error: 'WRONG_PASS_LOGIN' }
      session.login = person.login
      return { ...describeLogin(company, person), ...greet(company, person.login, host) }
    },
  ),

  bye: command({}, ({ session }) => {
    session.login = undefined
    return { response: {} }
  }),

  resetpassword: openCommand({ acc: text, partner: orNull(text) }, ({ company }, { acc }) => {
    const person = findPerson(company, acc)
    if (!person) return { error: 'notfound' }
    return person.email ? { response: {} } : { error: 'noemail' }
  }),
}

function findPerson(company: Company, account: string) {
  const login = account.split('@')[0]
  return company.people.find(person => person.login === login)
}

function describeLogin(company: Company, person: Person) {
  return {
    r: person.role,
    userRole: person.role,
    partner: company.partner,
    tz: company.timeZone,
    tzo: company.offset,
    ed: person.extension.length,
    srv: company.services,
    plg: ['history_notes', 'statistics_telnums'],
    state: company.finance.state,
    mc_all: {
      ru: { ...crmTexts.ru, ...greetingTexts.ru },
      en: { ...crmTexts.en, ...greetingTexts.en },
    },
    vue: !company.isOld,
    historyVersion: 2,
    rec_exp: company.daysKept,
    tariffExist: true,
    isEmergencyNumEnabled: false,
    authtoken: tokenOf(person),
    accessRights: rights[person.role],
    customersubscribers: { subscribers: describeSubscribers(company) },
    partnerInfo: {
      telnum: '+78000000100',
      supportEmail: 'support@operator.example',
      telegram: 'https://t.me/operator_example',
      whatsapp: 'https://wa.me/78000000100',
      helpLink: 'https://help.operator.example/',
      ...(company.partner === 'duskvane' && { telnumTech: '+78000000200', supportEmailTech: 'tech@operator.example' }),
    },
  }
}

const allHistory = { external: { calls: true }, inner: { calls: true }, my: { calls: true } }

const rights: Record<Role, object> = {
  a: { dashboard: true, history: allHistory, statistics: { numeric: true, rating: true, telnums: true }, tariff: true },
  h: { dashboard: true, history: allHistory, statistics: { numeric: true, rating: true }, tariff: false },
  u: { dashboard: true, history: allHistory, statistics: { numeric: true }, tariff: false },
  r: { dashboard: false, history: { my: { calls: true } }, statistics: false, tariff: false },
}
