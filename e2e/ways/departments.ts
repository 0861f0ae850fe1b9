import type { Ways } from './way'

const card = ['tab_settings', 'settings_groups', 'group_dep5', 'edit_group']
const editor = [...card, 'save_group']
const pages = (row: string, ...further: string[]) => [...editor.slice(0, -1), row, ...further]

export const departmentWays: Ways = {
  departments: ['tab_settings', 'settings_groups', 'group_dep1'],
  'department card': card,
  'department editor': editor,
  'department new': ['tab_settings', 'settings_groups', 'add_group', 'save_group'],
  'department members': pages('group_members', 'members'),
  'department member picker': pages('group_members', 'select_members', 'only_selected'),
  'department no answer': pages('group_timeout', 'timeout_target'),
  'department no answer number': pages('group_timeout', 'timeout_telnum', 'timeout_number'),
  'department target picker': pages('group_timeout', 'timeout_target', 'targets'),
  'department impatient callers': pages('group_patience', 'patience_callback'),
}
