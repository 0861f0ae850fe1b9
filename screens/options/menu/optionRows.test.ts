import { currentTexts } from '@/texts/table'
import { listOptions } from './optionRows'

test('without the service behind an option its row leads to a scene of its own, or is missing', () => {
  const find = (...srv: string[]) =>
    listOptions({ srv, black: 3, callbackCount: 0 }, currentTexts, false).flatMap(({ rows }) => rows)

  const bare = find().map(({ id }) => id)
  expect(bare.filter(id => /^(noContent|additionalNoRule)/.test(id))).toEqual([
    'additionalNoRuleRec',
    'noContentBL',
    'additionalNoRuleMissed',
    'additionalNoRuleSipReg',
    'additionalNoRuleSipUriTrans',
  ])
  expect(bare).not.toContain('addSettSMS')
  expect(find('sms').map(({ id }) => id)).toContain('additionalNoRuleSMS')
  const counts = find('callback').map(({ id, count }) => [id, count])
  expect(counts).toContainEqual(['noContentBL', '3'])
  expect(counts).toContainEqual(['addCallbackWidget', '0'])
})
