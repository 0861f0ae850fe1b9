import type { largeSymbols, symbols } from './symbols'

export type Digit = 0 | 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9

/** Icons that we draw ourselves. */
export type OwnIconName =
  | `avatar_${'big' | 'small'}_${string}` // a letter, a digit, or "rus_" and the place of a Russian letter
  | 'avatar_default'
  | 'avatar_default_small'
  | 'bg_wave_lf'
  | 'bg_wave_rt'
  | `button_${Digit}`
  | `call_arrow_${'left' | 'right'}_${'android' | 'ios'}`
  | 'call_incoming'
  | 'call_outgoing'
  | 'call_success'
  | 'call_type_incoming'
  | 'call_type_outgoing'
  | 'check_supplemented'
  | 'circle_background'
  | 'clear_big'
  | 'cross_supplemented'
  | 'delete_supplemented'
  | 'eight_hours'
  | 'emotional_small'
  | 'full_time'
  | 'grade'
  | 'icon_point_big'
  | 'icon_point_small'
  | `icons_button_${Digit | '10_hashtag'}`
  | 'linked'
  | 'logo_full'
  | 'magnifier_bordered'
  | 'manager_search'
  | 'need_to_buy'
  | 'need_to_buy1'
  | 'need_to_buy3'
  | 'player_rewind_15'
  | 'player_skip_15'
  | `speed_x_${'1' | '1_25' | '1_5' | '2'}`
  | 'supplemented_background'
  | 'supplemented_check_background'
  | 'switcher_inner'
  | 'swithcer_background'
  | 'telegram'
  | 'triangle_down_big'
  | 'triangle_up_big'
  | 'whatsapp'

export type IconName = keyof typeof symbols | keyof typeof largeSymbols | OwnIconName
