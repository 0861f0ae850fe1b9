import type { IconName } from './names'

interface SetSource {
  /** A style of the Material Symbols. */
  style: 'rounded' | 'outlined' | 'sharp'
  /** How strong its lines are: 200 is fine, 400 usual. */
  weight?: 200
  /** Icons that this partner has no use for. */
  lacks: IconName[]
}

const onlyDefault: IconName[] = [
  'button_0',
  'button_1',
  'button_2',
  'button_3',
  'button_4',
  'button_5',
  'button_6',
  'button_7',
  'button_8',
  'button_9',
  'need_to_buy3',
  'toggl_on',
]

const onlyDuskvane: IconName[] = [
  'call_type_all',
  'cross',
  'email_confirmation',
  'help',
  'linking_failure',
  'long_tap',
  'safari_big',
  'sign_in_binding',
]

export const sets: Record<'default' | 'harvik' | 'duskvane', SetSource> = {
  default: { style: 'rounded', lacks: [...onlyDuskvane, 'call_incoming', 'logo_full', 'sign_in_error'] },
  harvik: {
    style: 'rounded',
    weight: 200,
    lacks: [
      ...onlyDefault,
      ...onlyDuskvane,
      'check_supplemented',
      'sim_card',
      'sim_card_off',
      'supplemented_background',
      'supplemented_check_background',
    ],
  },
  duskvane: { style: 'sharp', lacks: [...onlyDefault, 'call_incoming'] },
}
