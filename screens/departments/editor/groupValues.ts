import { checkExtension } from '@/core/company/extension'
import { isHarvik } from '@/core/config/partner'
import { asItCame } from '@/core/exchange/kinds'
import type { FormRules } from '@/core/form/useForm'
import type { Distribution, GroupAdvancedOptions, GroupFields, GroupInfo } from '@/core/requests/departments'
import { check, re } from '@/core/utils/patterns'
import { currentTexts } from '@/texts/table'
import { defaultRingTime, defaultTmInterval } from '../departmentWords'
import { splitMembers, type Members } from '../members/splitMembers'

/** What becomes of a call that nobody has answered for `tm` seconds. */
export interface GroupTimeoutSetting extends Pick<GroupFields, 'tmd' | 'vm' | 'vmn'> {
  tm: number
}

/** What can be edited of a department. */
export interface GroupValues {
  n: string
  ext: string
  co: Distribution
  cd: number
  timeout: GroupTimeoutSetting
  adv: GroupAdvancedOptions
  members: Members
}

/** A department that doesn't exist yet is a record without an id. */
export type LoadedGroup = Partial<GroupInfo>

export const toValues = (group: LoadedGroup): GroupValues => ({
  n: group.n ?? '',
  ext: group.ext ?? '',
  co: group.co ?? 'ALL',
  cd: group.cd ?? defaultRingTime,
  timeout: { tm: group.tm ?? defaultTmInterval, tmd: group.tmd, vm: group.vm, vmn: group.vmn },
  adv: group.adv ?? (group.id ? { st: false } : {}),
  members: splitMembers(group),
})

/** The distribution that a new department starts with. */
export function findFirstOrder(algorithms: GroupInfo['algorithms'] = {}): Distribution {
  if (!isHarvik() || algorithms.all) return 'ALL'
  return algorithms.evenly ? 'EVENLY' : 'BYORDER'
}

export type FieldsToSend = ReturnType<typeof toFields>

/** What the exchange is sent. */
export function toFields({ n, ext, co, cd, timeout, adv, members }: GroupValues) {
  const answering = members.answering.map(member => member.id)
  return {
    n,
    co,
    cd,
    ext,
    tm: timeout.tm,
    tmd: timeout.tmd || undefined,
    vm: timeout.vm || null,
    vmn: timeout.vmn || null,
    adv: {
      ...adv,
      media: adv.media || null,
      median: adv.median || null,
      cbmedia: adv.cbmedia || null,
      cbmedian: adv.cbmedian || null,
    },
    m: [...(members.listed ?? [...answering, ...members.others.map(member => member.id)])],
    cm: answering,
  } satisfies GroupFields
}

/** The same of a department as the exchange has it: what nobody touches goes back as it came. */
export function toKeptFields(group: GroupInfo) {
  const values = toValues(group)
  return toFields({ ...values, adv: asItCame(values.adv) })
}

/** The exchange doesn't know all that the form shows: it is worth saving as it stands. */
export const isIncomplete = ({ co, cd }: LoadedGroup) => !co || (!cd && co !== 'ALL')

/** Whether there is anything to save. Names of sound files and the order of those who take no calls don't count. */
export function isChanged(values: GroupValues, opened: GroupValues): boolean {
  const [now, before] = [toFields(values), toFields(opened)]
  return (
    (['n', 'ext', 'co', 'cd', 'tm', 'tmd', 'vm'] as const).some(key => now[key] !== before[key]) ||
    isPatienceChanged(now.adv, before.adv) ||
    now.cm.join() !== before.cm.join() ||
    [...now.m].sort().join() !== [...before.m].sort().join()
  )
}

function isPatienceChanged(now: GroupAdvancedOptions, before: GroupAdvancedOptions) {
  if (!now.st || !before.st) return !now.st !== !before.st
  return (
    !now.cb !== !before.cb ||
    !now.queue !== !before.queue ||
    now.media !== before.media ||
    now.cbmedia !== before.cbmedia
  )
}

/** The name that a department has already is never refused: it may be written in letters that new names can't have. */
export const groupRules = (loaded: Pick<LoadedGroup, 'n'>): FormRules<GroupValues> => ({
  n(name) {
    if (name && name === loaded.n) return undefined
    if (!name) return `${currentTexts.GROUP_ERROR} ${currentTexts.GROUP_NAME.toLowerCase()}`
    if (!name.trim()) return currentTexts.ERROR_NAME_ONLY_SPACES
    return !check(name.trim(), re.name) && currentTexts.ERROR_NAME_HELPER
  },
  ext(ext) {
    const { missing, length, reserved } = checkExtension(ext)
    return missing || length || reserved
  },
})
