import { adminCommand, command, type Command } from '../command'
import { countBlockedCalls } from '../company/blackList'
import { countOf } from '../company/finance'
import { countForeignNumbers } from '../company/numbers'
import { exists } from '../company/references'
import { anyRecord, flag, listOf, maybe, oneOf, orNull, record, text, textMap } from '../fields'

/** Who recommends the app gives it stars, who writes to its makers an address. */
const feedback = record({
  feedbackType: oneOf('feedback'),
  message: text,
  email: maybe(text),
  rating: maybe(oneOf(1, 2, 3, 4, 5)),
  partner: text,
  version: text,
  build: text,
  login: orNull(text),
  role: maybe(oneOf('a', 'h', 'u', 'r', 'admin', 'user', 'limited_user')),
  os: oneOf('android', 'ios'),
  osVersion: text,
  device: text,
})

export const settings: Record<string, Command> = {
  domaininfo: command({ compact: oneOf(true) }, ({ company }) => ({
    response: {
      acc: company.people.length,
      gr: company.departments.length,
      telnumsCount: company.numbers.length,
      simsCount: company.sims.length,
      crmCount: company.crms.filter(({ isActive }) => isActive).length,
    },
  })),

  domainstat: command({}, ({ company }) => ({
    response: {
      domainCreated: '2021-03-01T09:00:00.000Z',
      services: company.services,
      tariff: { t: { name: company.plan.name } },
      statistic: company.services.includes('analytics'),
      callRecording: company.services.includes('record'),
      enableRecording: true,
      enableRecordingInternal: true,
      departaments: company.departments.length,
      phones: company.numbers.length,
      accounts: company.people.length,
    },
  })),

  moresettings: command({}, ({ company }) => ({
    response: {
      srv: company.services,
      black: Object.keys(company.blackList.telnums).length,
      local_gw: countForeignNumbers(company.numbers),
      callbackCount: countOf(company.finance, 'callback'),
      tariff: company.plan.name,
      limitMediaFiles: { messages: company.mostSounds },
    },
  })),

  accessrights: command({}, () => ({
    response: { accessRights: { user: { calls: 'all' }, group_head: { calls: 'all' } } },
  })),

  crms: command({}, ({ company }) => ({
    response: { crms: company.crms.map(({ key, title, isActive }) => ({ n: key, t: title, a: isActive })) },
  })),

  sendfeedback: command({ data: feedback }, () => ({ response: 'ok' })),

  getblacklist: command({}, ({ company }) => {
    const { settings, telnums } = company.blackList
    const bl = countBlockedCalls(company)
    // The exchange doesn't know an empty record from an empty list.
    return { response: { settings, telnums: Object.keys(telnums).length ? telnums : [], callsCounts: { bl } } }
  }),
  setblacklist: adminCommand({ settings: anyRecord, telnums: textMap }, ({ company }, blackList) => {
    company.blackList = blackList
    return { response: true }
  }),

  setpushtoken: command(
    { appId: text, deviceId: text, token: maybe(text), enabled: maybe(flag), active: maybe(flag) },
    ({ company }, { deviceId, token, enabled, active }) => {
      const known = company.pushDevices.get(deviceId)
      const device = {
        token: token ?? known?.token,
        enabled: enabled ?? known?.enabled ?? false,
        active: active ?? true,
      }
      company.pushDevices.set(deviceId, device)
      return { response: { enabled: device.enabled } }
    },
  ),
  getpushsettings: command({}, ({ company, person }) => {
    const { groups, telnums } = company.pushSubscriptions.get(person.login) ?? { groups: [], telnums: [] }
    return { response: { groups: groups.filter(id => exists(company, id)), telnums } }
  }),
  setpushsettings: command({ groups: listOf(text), telnums: listOf(text) }, ({ company, person }, subscriptions) => {
    company.pushSubscriptions.set(person.login, subscriptions)
    return { response: {} }
  }),
}
