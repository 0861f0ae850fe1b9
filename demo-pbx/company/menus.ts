import type { Company } from './company'
import type { CompanyNumber } from './numbers'
import { routesOf } from './routing'

/** What a key of a menu leads to; "timeout" is for callers who press nothing. */
export interface MenuItem {
  Button: string | number
  Action: 'group' | 'acc' | 'company_vm' | 'fax' | 'ivr'
  Data?: string | undefined
}

/** A voice menu in the exchange's own words. Fields that nobody here knows are kept as well. */
export interface Menu {
  ID: string
  Name: string
  voice?: string | null | undefined
  Items?: MenuItem[] | undefined
}

export type Menus = Record<string, Menu>

/** The model of every new menu. */
export const menuTemplate = {
  ID: '',
  Name: 'Меню номера ',
  voice: 'greeting_ivr',
  Items: [] as MenuItem[],
  custom: false,
  Repeat: 2,
}

/** Makes the menus that the numbers lead to, each with one more behind its key 3. */
export function makeMenus(numbers: CompanyNumber[], { departments, people }: Pick<Company, 'departments' | 'people'>) {
  const group = (index: number) => departments[index % departments.length]?.id
  const roots = numbers.flatMap(({ routing }) => routesOf(routing).filter(({ name }) => name !== undefined))
  const menus = roots.flatMap(({ name = '', target }, index): Menu[] => {
    if (target === 'ivr_rest') return [makeAnsweringMachine(name)]
    const below = `${name}_3`
    const items: MenuItem[] = [
      { Button: '1', Action: 'group', Data: group(index) },
      { Button: '2', Action: 'acc', Data: people[index % people.length]?.login },
      { Button: '3', Action: 'ivr', Data: below },
      { Button: 'timeout', Action: 'group', Data: group(index) },
    ]
    const nested: MenuItem[] = [
      { Button: '0', Action: 'company_vm', Data: 'pbx_voicemail' },
      { Button: '1', Action: 'group', Data: group(index + 1) },
    ]
    return [
      { ...menuTemplate, ID: name, Name: `Меню ${index + 1}`, Items: items },
      { ...menuTemplate, ID: below, Name: 'Другие вопросы', voice: '', Items: nested },
    ]
  })
  return Object.fromEntries(menus.map(menu => [menu.ID, menu]))
}

/** The menu of callers who may leave a message or send a fax. */
export function makeAnsweringMachine(id: string): Menu {
  const items: MenuItem[] = [
    { Button: '1', Action: 'company_vm', Data: 'pbx_voicemail' },
    { Button: '2', Action: 'fax', Data: 'pbx_fax' },
  ]
  return { ...menuTemplate, ID: id, Name: 'Автоответчик', voice: 'greeting_voicemail', Items: items }
}

export function describeMenus({ menus, people, departments }: Company) {
  return {
    ivrs: menus,
    ivrTemplate: menuTemplate,
    accounts: { users: people.map(({ login, name }) => ({ l: login, n: name })) },
    groups: departments.map(({ id, name }) => ({ id, n: name })),
  }
}
