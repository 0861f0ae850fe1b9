import { placeLabels, planArcs, type CallsCount } from './plan'

const colors = { in: 'in', out: 'out', missed: 'missed' }

const describe = (counts: CallsCount) => ({
  arcs: planArcs(counts, colors, 1).map(({ color, share }) => `${color} ${share}`),
  labels: Object.entries(placeLabels(counts)).map(([kind, { side, top }]) => `${kind} ${side} ${top}`),
})

test.each<[string, number, number, number, string[], string[]]>([
  ['only incoming calls', 5, 0, 0, ['in 1'], ['out left 267', 'missed right 267']],
  ['only outgoing calls', 0, 3, 0, ['out 1'], ['in left 267', 'missed right 267']],
  ['mostly incoming', 8, 2, 0, ['out 1', 'in 0.8'], ['in left 251', 'out left 58', 'missed right 267']],
  ['as many of both', 3, 3, 0, ['out 1', 'in 0.5'], ['in right 58', 'out left 58', 'missed right 267']],
  ['mostly outgoing', 2, 6, 0, ['out 1', 'in 0.25'], ['in right 58', 'out left 251', 'missed right 267']],
  ['all kinds', 10, 10, 5, ['out 1', 'in 0.5', 'missed 0.25'], ['in right 251', 'out left 58', 'missed right 20']],
  [
    'half of them missed',
    6,
    0,
    3,
    ['out 1', 'in 1', 'missed 0.5'],
    ['in right 251', 'out left 267', 'missed right 20'],
  ],
  ['none', 0, 0, 0, ['out 1'], ['in right 251', 'out left 58', 'missed right 20']],
])('%s', (_case, incoming, outgoing, missed, arcs, labels) => {
  expect(describe({ in: incoming, out: outgoing, missed })).toEqual({ arcs, labels })
})
