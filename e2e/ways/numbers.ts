import type { Ways } from './way'

const numbers = ['tab_settings', 'settings_phones']
const card = [...numbers, 'phone_74990000103', 'phone_card']
const editor = [...card.slice(0, -1), 'phone_edit', 'phone_name']
const schedule = [...editor.slice(0, -1), 'work_time']

export const numberWays: Ways = {
  numbers: [...numbers, 'phones'],
  'numbers card': card,
  'numbers editor': editor,
  'numbers menu around the clock': [...numbers, 'phone_74990000101', 'phone_edit', 'ivr_key_1'],
  'numbers somebody on duty': [...editor.slice(0, -1), 'path_other', 'route_duty'],
  'numbers schedule': [...schedule, 'day_Mon'],
  'numbers time zones': [...schedule, 'time_zone', 'time_zones'],
  'numbers department': [...numbers, 'phone_74990000100', 'phone_edit', 'route_target', 'department_dep1'],
}
