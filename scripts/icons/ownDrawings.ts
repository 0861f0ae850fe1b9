import type { Digit, OwnIconName } from '../../assets/icon_sets/names'
import type { Drawing } from '../../platform/vectorImage/types'
import { disc, line, MIDDLE, place, ring } from './path'
import { write } from './words'

export interface Style {
  /** The path of a Material Symbol in the style of the set. */
  symbol: (name: string) => string
  /** Lines end round, not square. */
  isRound: boolean
  /** How thick the lines of the set's symbols are. */
  stroke: number
  partner: string
}

/** What the Material Symbols lack. */
export const drawOwnIcons = (style: Style): Record<OwnIconName, Drawing> => ({
  ...drawKeys(style),
  ...drawCalls(style),
  ...drawTimes(style),
  ...drawBadges(style),
  ...drawMarks(style),
  ...edges,
  ...drawAvatars(style),
})

const wholeDisc = disc(MIDDLE, -MIDDLE, MIDDLE)
const onDisc = (path: string): Drawing => ({ ground: wholeDisc, path })

const latin = Object.fromEntries([...'0123456789abcdefghijklmnopqrstuvwxyz'].map(letter => [letter, letter]))
const russian = Object.fromEntries([...'абвгдежзиклмнопрстуфхцчшщэюя'].map((letter, index) => [`rus_${index}`, letter]))

function drawAvatars({ symbol }: Style) {
  const letters: Record<`avatar_${'big' | 'small'}_${string}`, Drawing> = {}
  for (const [name, letter] of Object.entries({ ...latin, ...russian })) {
    letters[`avatar_big_${name}`] = onDisc(write(letter.toUpperCase(), { height: 360 }))
    letters[`avatar_small_${name}`] = onDisc(write(letter.toUpperCase(), { height: 380, isBold: true }))
  }
  const person = onDisc(place(symbol('person-fill'), { scale: 0.8 }))
  return {
    ...letters,
    avatar_big_rub: onDisc(place(symbol('currency_ruble'), { scale: 0.7 })),
    avatar_default: person,
    avatar_default_small: person,
  }
}

/** Keys of a telephone. */
function drawKeys({ symbol }: Style) {
  const key = (sign: string) => ({ path: symbol('check_box_outline_blank') + write(sign, { height: 360 }) })
  const keys = {} as Record<`icons_button_${Digit}` | `button_${Digit}`, Drawing>
  for (const digit of [0, 1, 2, 3, 4, 5, 6, 7, 8, 9] as const) {
    keys[`icons_button_${digit}`] = key(`${digit}`)
    keys[`button_${digit}`] = { path: write(`${digit}`, { height: 560 }) }
  }
  return { ...keys, icons_button_10_hashtag: key('#') }
}

function drawCalls({ symbol, isRound, stroke }: Style) {
  const call = symbol('call')
  const draw = (points: number[], width = stroke) => line(points, { isRound, width })
  const incoming = { path: call + draw([830, -830, 550, -550]) + draw([550, -755, 550, -550, 755, -550]) }
  const outgoing = { path: call + draw([535, -535, 815, -815]) + draw([610, -815, 815, -815, 815, -610]) }
  const toLeft = (width: number) => ({
    path: draw([800, -480, 160, -480], width) + draw([440, -760, 160, -480, 440, -200], width),
  })
  const toRight = (width: number) => ({
    path: draw([160, -480, 800, -480], width) + draw([520, -760, 800, -480, 520, -200], width),
  })
  return {
    call_incoming: incoming,
    call_type_incoming: incoming,
    call_outgoing: outgoing,
    call_type_outgoing: outgoing,
    call_success: { path: call + draw([545, -715, 645, -615, 835, -805]) },
    call_arrow_left_android: toLeft(100),
    call_arrow_left_ios: toLeft(80),
    call_arrow_right_android: toRight(100),
    call_arrow_right_ios: toRight(80),
  }
}

/** Figures inside a turning arrow, and the speeds of the player. */
function drawTimes({ symbol }: Style) {
  const inside = (arrow: string, word: string) => ({
    path: symbol(arrow) + write(word, { height: 230, y: -440, isBold: true }),
  })
  const speed = (word: string) => ({ box: '0 -960 1800 960', path: write(word, { height: 440, x: 900, isBold: true }) })
  return {
    player_rewind_15: inside('replay', '15'),
    player_skip_15: inside('forward_media', '15'),
    eight_hours: inside('forward_media', '8'),
    full_time: inside('forward_media', '24'),
    speed_x_1: speed('1×'),
    speed_x_1_25: speed('1.25×'),
    speed_x_1_5: speed('1.5×'),
    speed_x_2: speed('2×'),
  }
}

/** Layers of a badge at the lower right corner of an icon. */
function drawBadges({ symbol, isRound }: Style) {
  const x = 720
  const y = -240
  const ground = { path: disc(x, y, 200) }
  const draw = (points: number[]) => line(points, { isRound, width: 50 })
  const check = { path: draw([x - 85, y, x - 25, y + 60, x + 85, y - 55]) }
  return {
    circle_background: ground,
    supplemented_background: ground,
    supplemented_check_background: ground,
    cross_supplemented: {
      path: draw([x - 70, y - 70, x + 70, y + 70]) + draw([x - 70, y + 70, x + 70, y - 70]),
    },
    check_supplemented: check,
    delete_supplemented: { path: place(symbol('delete-fill'), { scale: 0.3, x: x - MIDDLE, y: y + MIDDLE }) },
    swithcer_background: { path: line([600, y, 800, y], { width: 280 }) },
    // Its knob stands on the side of "off".
    switcher_inner: { path: disc(600, y, 90) },
  }
}

function drawMarks({ symbol, stroke, partner }: Style) {
  const cart = place(symbol('shopping_cart-fill'), { scale: 0.55 })
  return {
    clear_big: { box: '80 -880 800 800', path: symbol('cancel-fill') },
    emotional_small: { box: '150 -920 660 880', path: symbol('local_fire_department-fill') },
    grade: { box: '80 -1013 800 1067', path: symbol('star-fill') },
    linked: { box: '140 -933 680 907', path: symbol('link_2') },
    icon_point_big: { path: disc(MIDDLE, -MIDDLE, 160) },
    icon_point_small: { path: disc(MIDDLE, -MIDDLE, 80) },
    logo_full: { path: write(partner, { height: 150, isBold: true }) },
    magnifier_bordered: {
      path:
        ring(MIDDLE, -MIDDLE, 370, stroke) +
        ring(450, -510, 120, stroke) +
        line([540, -420, 625, -335], { width: stroke }),
    },
    manager_search: {
      path:
        place(symbol('headset_mic'), { scale: 0.75, x: -105, y: -115 }) +
        ring(730, -255, 105, stroke) +
        line([805, -180, 880, -105], { width: stroke }),
    },
    need_to_buy: { path: disc(MIDDLE, -MIDDLE, 400) },
    need_to_buy1: { path: cart },
    need_to_buy3: { ground: disc(MIDDLE, -MIDDLE, 400), path: cart },
    telegram: { path: ring(MIDDLE, -MIDDLE, 370, stroke) + place(symbol('send-fill'), { scale: 0.5 }) },
    whatsapp: { path: symbol('chat_bubble') + place(symbol('call-fill'), { scale: 0.45, y: -40 }) },
  }
}

/** Torn edges of a price list, and of a range of days that goes on in the next month. */
const edges = {
  triangle_up_big: { box: '0 0 12 5', path: 'M0 5 6 0l6 5Z' },
  triangle_down_big: { box: '0 0 12 5', path: 'M0 0h12L6 5Z' },
  bg_wave_lf: { box: '0 0 10 50', path: 'M10 0H2.5q-5 6.25 0 12.5t0 12.5 0 12.5 0 12.5H10Z' },
  bg_wave_rt: { box: '0 0 10 50', path: 'M0 0h7.5q5 6.25 0 12.5t0 12.5 0 12.5 0 12.5H0Z' },
}
