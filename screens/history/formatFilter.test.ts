import { HISTORY_TYPE_EXTERNAL, HISTORY_TYPE_INTERNAL, HISTORY_TYPE_MY_CALLS } from '@/core/store/actionTypes'
import { historyListRequest } from '@/core/requests/history'
import { formatFilter, type Asker } from './formatFilter'
import type { PageFilter } from './pageFilter'

const filter: PageFilter = {
  htype: 'all',
  htime: { period: 'today', dateFrom: new Date(2026, 2, 17), dateTo: new Date(2026, 2, 17, 23, 59, 59, 999) },
  via: { name: null, numbers: ['74990000100'], id: '5' },
  emotion: true,
  onlyFavorite: false,
  searchQuery: null,
  searchHelper: {},
}

test('the bounds of a day are those of the domain', () => {
  const { start, end } = historyListRequest(formatFilter(HISTORY_TYPE_EXTERNAL, filter, { tzo: -180 }))
  expect([start, end]).toEqual(['2026-03-16T21:00:00.000Z', '2026-03-17T20:59:59.000Z'])
})

const contacts: Asker = {
  deviceContacts: { contacts: [['9261234567', 'Ivan Petrov']], date: 0 },
  employees: ['Olga Sokolova'],
}

test.each<[string, Partial<PageFilter>, Asker, object]>([
  ['nothing', {}, {}, { search: null, dest: undefined }],
  ['a number as people write it', { searchQuery: ' 8 (900)  000-00-01' }, {}, { search: { query: '79000000001' } }],
  ['a name', { searchQuery: 'Reception  desk' }, {}, { search: { query: 'Reception desk' }, dest: '' }],
  ['a kind of answer', { searchQuery: 'menu' }, {}, { search: { query: 'menu' }, dest: 'ivr' }],
  ['a name of the phone book', { searchQuery: 'ivan petrov' }, contacts, { search: { query: '9261234567' } }],
  [
    'a colleague with such a name',
    { searchQuery: 'ivan petrov' },
    { ...contacts, employees: ['Ivan Petrov'] },
    { search: { query: 'ivan petrov' } },
  ],
  [
    'a client chosen on a card',
    { searchQuery: '+7 (900) 000-00-01', searchHelper: { phone: '79000000001' } },
    contacts,
    { search: { phone: '79000000001' } },
  ],
])('searches for %s', (_case, change, asker, expected) => {
  expect(formatFilter(HISTORY_TYPE_EXTERNAL, { ...filter, ...change }, asker)).toMatchObject(expected)
})

test.each([
  [HISTORY_TYPE_EXTERNAL, 'a', { owner: 'company', via: ['74990000100'], group: undefined, emotionality: true }],
  [HISTORY_TYPE_EXTERNAL, 'r', { owner: 'my', via: ['74990000100'] }],
  [HISTORY_TYPE_MY_CALLS, 'a', { owner: 'my' }],
  [HISTORY_TYPE_INTERNAL, 'r', { owner: 'inner', via: undefined, group: '5', emotionality: false }],
] as const)('the page %s asks for role "%s"', (page, role, expected) => {
  expect(formatFilter(page, filter, { role })).toMatchObject(expected)
})
