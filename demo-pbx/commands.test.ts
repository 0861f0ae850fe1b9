import { makeCompany } from './company/company'
import { Exchange } from './exchange'
import { PbxSession, type Payload } from './session'

function open(login = 'admin', partner?: string) {
  const exchange = new Exchange(makeCompany(partner))
  const session = new PbxSession(exchange, 'localhost:8090')
  session.login = login
  const ask = (name: string, fields: Payload = {}) => exchange.answer(session, { '': name, ...fields })
  const read = async (name: string, field: string, fields: Payload = {}) => {
    const reply = (await ask(name, { compact: true, ...fields })) as { response: Record<string, unknown> }
    return reply.response[field] as Record<string, unknown>
  }
  return { company: exchange.company, ask, read }
}

const employee = (fields: object) => ({
  compact: true,
  l: 'user',
  n: 'Ольга Соколова',
  j: 'Менеджер',
  t: '79001234567',
  e: 'user@firm.example',
  pwd: '',
  rr: { state: false },
  ...fields,
})

test.each<[string, string, object, unknown]>([
  ['an administrator changes everything', 'admin', { n: 'Olga', r: 'h' }, { response: {} }],
  ['nobody is there any more', 'admin', { l: 'gone' }, { response: { error: 'Unknown domain object: gone' } }],
  [
    'two fields are refused at once',
    'admin',
    { ext: '200', pwd: 'user1' },
    { response: { errors: ['ext_exists', 'PASSWORD_ERROR_LENGTH', 'PASSWORD_ERROR_USERNAME'] } },
  ],
  ['a department head changes the mobile', 'head', { t: '79007654321' }, { response: {} }],
  ['a department head may change no name', 'head', { n: 'Olga' }, { response: { errors: ['Access Denied (996)'] } }],
  [
    'users hear of a denial with the own profile',
    'user',
    { n: 'Olga' },
    { response: { errors: ['Access Denied (996)'] } },
  ],
  ['a new password of one’s own ends the session unanswered', 'user', { pwd: 'quite new' }, undefined],
])('saving an employee: %s', async (_case, asker, fields, reply) => {
  const { ask } = open(asker)
  expect(await ask('setuserinfo', employee(fields))).toEqual(reply)
})

test('a denial concerns only what the asker may not change', async () => {
  const { ask, company } = open('head')
  await ask('setuserinfo', employee({ n: 'Olga', r: 'a', t: '79007654321' }))
  expect(company.people[2]).toMatchObject({ name: 'Ольга Соколова', role: 'u', mobile: '79007654321' })
})

test('who is needed stays; who goes leaves no trace', async () => {
  const { ask, company } = open('admin', 'duskvane')
  company.receivers = { voicemail: ['user4'], fax: ['dep2'] }
  const needs = ['user4', 'dep2', 'dep1'].map(id => ask('candelete', { id, compact: true }))
  expect(await Promise.all(needs)).toEqual([
    { response: { error: 'vm' } },
    { response: { error: 'fax' } },
    { response: { error: 'tn', tn: '74990000100', ftn: '+7 (499) 000-01-00' } },
  ])
  const login = 'user5'
  for (const { settings } of company.departments) settings.tmd = login
  expect(await ask('deleteuser', { l: login })).toEqual({ response: {} })
  const { people, departments, menus, sims } = company
  expect(JSON.stringify([people, departments, menus, sims])).not.toContain(`"${login}"`)
})

test('a department head changes how the own departments ring, not what they are called', async () => {
  const { ask, read } = open('head')
  const { id, ext, n, m, ...group } = await read('groupinfo', 'group', { id: 'dep1' })
  const members = (m as { '': string }[]).map(member => member[''])
  const { tmdf: _tmdf, ...kept } = group
  const sent = { ...kept, id, ext, n, m: members, cm: members, compact: true }
  expect(await ask('setgroupinfo', sent)).toEqual({ response: {} })
  expect(await read('groupinfo', 'group', { id: 'dep1' })).toEqual({ ...group, id, ext, n, m, cm: m })
  expect(await ask('setgroupinfo', { ...sent, n: 'Mine' })).toEqual({ response: { error: 'FORBIDDEN' } })
  const { ask: askAsAdmin } = open()
  const { id: _id, ...fresh } = { ...sent, n: ' ', ext: '9' }
  expect(await askAsAdmin('addgroup', fresh)).toEqual({ response: { error: ['name_empty', 'ext_length'] } })
})

test('a number’s record comes back as it was sent, with fields that nobody knows', async () => {
  const { ask, read, company } = open()
  for (const { number } of company.numbers) {
    const telnum = await read('telnuminfo', 'telnum', { tn: number })
    const changed = { ...telnum, tnn: 'Новое имя', future: { kept: [1] } }
    expect(await ask('settelnuminfo', { telnum: changed })).toEqual({ response: true })
    expect(await read('telnuminfo', 'telnum', { tn: number })).toEqual(changed)
  }
})

test('a SIM card of the whole company is one of its numbers, until somebody gets it', async () => {
  const { ask, read, company } = open('admin', 'duskvane')
  const { number: tn = '' } = company.sims.find(({ owner }) => owner === '') ?? {}
  const { login = '' } = company.people.findLast(one => !company.sims.some(({ owner }) => owner === one.login)) ?? {}
  expect(await ask('setsim', { compact: true, tn, t: {} })).toEqual({})
  expect(await read('telnuminfo', 'telnum', { tn })).toMatchObject({ tn })
  expect(await ask('setsim', { compact: true, tn, t: login })).toEqual({})
  expect(await read('telnuminfo', 'telnum', { tn })).toBeUndefined()
  expect(await read('userinfo', 'user', { l: login })).toMatchObject({ sim: tn })
})
