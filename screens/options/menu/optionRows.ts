import type { IconName } from '@/assets/icon_sets/names'
import { featureConfig } from '@/core/access/featureConfig'
import type { MoreSettings } from '@/core/requests/settings'
import { russianDeclension } from '@/core/utils/format'
import { formatPhrase } from '@/texts/table'
import type { Texts } from '@/texts/keys'
import type { optionPages } from './optionPages'

export interface OptionRow {
  /** The scene that the row opens. */
  id: keyof typeof optionPages | 'addSettBL'
  title: string
  icon?: IconName
  /** How many there are, as it is read. */
  count?: string
}

export interface OptionSection {
  title: string
  note?: string
  rows: OptionRow[]
}

/** The company's additional options. Without the service behind one its row leads to a scene of its own. */
export function listOptions(settings: MoreSettings, texts: Texts, isSmallScreen: boolean): OptionSection[] {
  const { black, callbackCount, srv: services = [], local_gw: gateway = {} } = settings
  const has = (...names: string[]) => names.every(name => services.includes(name))
  const hasGateway = has('local_gw')

  return [
    {
      title: texts.ADDITIONAL_GENERAL,
      rows: [
        { id: 'addSettOutgoing', title: texts.ADDITIONAL_OUTGOING, icon: 'call_outgoing' },
        { id: 'addSettTZ', title: texts.ADDITIONAL_TIME_ZONE, icon: 'timezone' },
        { id: 'addSettMusic', title: texts.ADDITIONAL_MUSIC, icon: 'melody_small' },
        { id: has('record') ? 'addSettRecord' : 'additionalNoRuleRec', title: texts.ADDITIONAL_RECORD, icon: 'mic' },
        { id: 'addSettAM', title: texts.ADDITIONAL_AM, icon: 'voicemail' },
        { id: 'addSettBLF', title: texts.ADDITIONAL_BLF, icon: 'secretary_console' },
      ],
    },
    {
      title: texts.ADDITIONAL_TELNUMS,
      rows: [
        {
          id: featureConfig.blacklist ? 'addSettBL' : 'noContentBL',
          title: texts.ADDITIONAL_BLACK_LIST,
          count: unlessNone(black),
        },
        { id: 'addSettRestr', title: texts.ADDITIONAL_RESTRICTION },
      ],
    },
    {
      title: texts.ADDITIONAL_SALES_DEPARTMENT_SERVICE,
      rows: [
        {
          id: has('analytics') ? 'addSettMissed' : 'additionalNoRuleMissed',
          title: isSmallScreen ? texts.ADDITIONAL_MISSED_TITLE : texts.ADDITIONAL_MISSED,
        },
        ...(has('sms')
          ? [{ id: has('analytics') ? 'addSettSMS' : 'additionalNoRuleSMS', title: texts.ADDITIONAL_SMS } as const]
          : []),
        {
          id: 'addCallbackWidget',
          title: texts.ADDITIONAL_CALLBACK_WIDGET,
          count: has('callback') ? callbackCount?.toString() : undefined,
        },
      ],
    },
    {
      title: texts.ADDITIONAL_ROUTING,
      note: hasGateway ? countNumbers(gateway, texts) : undefined,
      rows: [
        {
          id: hasGateway ? 'addSipReg' : 'additionalNoRuleSipReg',
          title: texts.ADDITIONAL_SIPREG,
          count: unlessNone(gateway.rsip),
        },
        {
          id: hasGateway ? 'addSipRout' : 'additionalNoRuleSipUriTrans',
          title: isSmallScreen ? texts.ADDITIONAL_SIPURITRANS_TITLE : texts.ADDITIONAL_SIPURITRANS,
          count: unlessNone(gateway.fwd),
        },
      ],
    },
  ]
}

const unlessNone = (count: number | undefined) => (count ? String(count) : undefined)

/** "Added 3 numbers. Maximum 10." */
function countNumbers({ total = 0, limit = 0 }: NonNullable<MoreSettings['local_gw']>, texts: Texts) {
  const added = russianDeclension(texts.addTitle, total)
  const numbers = russianDeclension(texts.numbersTitle, total)
  return `${added} ${total} ${numbers}. ${formatPhrase('ADDITIONAL_ROUTING_MAX', limit)}`
}
