import { command, type Command } from '../command'
import { countBlockedCalls } from '../company/blackList'
import { anyRecord, flag, listOf, maybe, oneOf, text, textMap } from '../fields'

export const settings: Record<string, Command> = {
  domaininfo: command({ compact: oneOf(true) }, ({ company }) => ({
    response: {
      acc: company.people.length,
      gr: company.departments.length,
      telnumsCount: company.numbers.length,
      simsCount: company.sims.length,
      crmCount: 0,
    },
  })),

  domainstat: command({}, ({ company }) => ({
    response: {
      domainCreated: '2021-03-01T09:00:00.000Z',
      services: company.services,
      tariff: { t: { name: 'Demo' } },
      statistic: true,
      callRecording: true,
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
      local_gw: { rsip: 1, fwd: 0, total: 1, limit: 10 },
      callbackCount: 0,
      tariff: company.plan.name,
      limitMediaFiles: { messages: company.mostSounds },
    },
  })),

  accessrights: command({}, () => ({
    response: { accessRights: { user: { calls: 'all' }, group_head: { calls: 'all' } } },
  })),

  getblacklist: command({}, ({ company }) => ({
    response: { ...company.blackList, callsCounts: { bl: countBlockedCalls(company) } },
  })),
  setblacklist: command({ settings: anyRecord, telnums: textMap }, ({ company, person }, { settings, telnums }) => {
    if (person.role !== 'a') return { error: 'FORBIDDEN' }
    company.blackList = { settings, telnums }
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
  getpushsettings: command({}, ({ company, person }) => ({
    response: company.pushSubscriptions.get(person.login) ?? { groups: [], telnums: [] },
  })),
  setpushsettings: command({ groups: listOf(text), telnums: listOf(text) }, ({ company, person }, subscriptions) => {
    company.pushSubscriptions.set(person.login, subscriptions)
    return { response: {} }
  }),
}
