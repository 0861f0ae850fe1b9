import { changeTexts } from '@/texts/table'
import { formatHistory } from './formatHistory'

test('a charge says what it was for and why it failed', async () => {
  await changeTexts('ru-RU', 'duskvane')
  const charge = { long_comment: 'Номер', fail: true, timestamp: '2026-05-01T21:30:00Z', kind: 'purchase' }

  expect(formatHistory({ ...charge, fail: false })).toBe('Номер.')
  expect(formatHistory({ kind: 'purchase' })).toBe('')
  expect(formatHistory({ ...charge, service: 'seat' }, -180)).toContain('02.05.2026')
  expect(formatHistory({ ...charge, comment: 'ВАТС. Изменение условий', amount: 123_456 })).toContain('1 234.56')
})
