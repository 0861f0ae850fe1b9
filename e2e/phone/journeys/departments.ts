import { exchange, find, press, see } from '../phone'

test('a department gets another member, who takes calls after all others', async () => {
  const group = exchange.company.departments[0]
  const before = [...(group?.answering ?? [])]
  await press('tab_settings', 'settings_groups', 'group_dep1', 'edit_group', 'group_members', 'select_members')
  await press('account_admin', 'back', 'back', 'save_group')
  await find('edit_group')
  await see('Анна Ковалёва')
  expect(group?.answering).toEqual([...before, 'admin'])
})
