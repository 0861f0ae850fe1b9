import { ampEvents } from '@/core/analytics/ampEvents'
import { useOpened } from '@/core/analytics/useOpened'
import type { TextKey } from '@/texts/keys'
import { useTexts } from '@/texts/useTexts'
import { FutureSection } from '@/ui/pages/FutureSection'

export interface OptionPageProps {
  title?: string
}

interface OptionPage {
  /** Its name in the reports. */
  view: string
  event?: keyof typeof ampEvents
  text?: TextKey
}

/** Says what an option is for, and that it is set up in the web interface. */
function makePage({ view, event, text }: OptionPage) {
  return function OptionPage({ title = '' }: OptionPageProps) {
    const texts = useTexts()
    useOpened(view, event && ampEvents[event])
    return <FutureSection title={title} text={text && texts[text]} />
  }
}

const record = makePage({
  view: 'AdditionalRecord',
  event: 'SETTINGS_ADDITIONAL_RECORD',
  text: 'ADDITIONAL_RECORD_TEXT',
})
const missed = makePage({
  view: 'AdditionalMissed',
  event: 'SETTINGS_ADDITIONAL_MISSED',
  text: 'ADDITIONAL_MISSED_TEXT',
})
const sms = makePage({
  view: 'AdditionalSMS',
  event: 'SETTINGS_ADDITIONAL_SMS',
  text: 'ADDITIONAL_SMS_TEXT',
})
const sipRegistration = makePage({
  view: 'AdditionalSipReg',
  event: 'SETTINGS_ADDITIONAL_SIP_REG',
  text: 'ADDITIONAL_SIPREG_TEXT',
})
const sipForwarding = makePage({
  view: 'AdditionalSipUriTrans',
  event: 'SETTINGS_ADDITIONAL_SIP_TRANS',
  text: 'ADDITIONAL_SIPURITRANS_TEXT',
})

/** By their scenes. A company without the service behind an option sees the same page; only the reports tell them apart. */
export const optionPages = {
  addSettOutgoing: makePage({
    view: 'AdditionalOutgoing',
    event: 'SETTINGS_ADDITIONAL_OUTGOING',
    text: 'ADDITIONAL_OUTGOING_TEXT',
  }),
  addSettTZ: makePage({
    view: 'AdditionalTimeZone',
    event: 'SETTINGS_ADDITIONAL_TIMEZONE',
    text: 'ADDITIONAL_TIME_ZONE_TEXT',
  }),
  addSettMusic: makePage({
    view: 'AdditionalMusic',
    event: 'SETTINGS_ADDITIONAL_MUSIC',
    text: 'ADDITIONAL_MUSIC_TEXT',
  }),
  addSettRecord: record,
  additionalNoRuleRec: record,
  addSettAM: makePage({
    view: 'AdditionalAM',
    event: 'SETTINGS_ADDITIONAL_AM',
    text: 'ADDITIONAL_AM_TEXT',
  }),
  addSettBLF: makePage({
    view: 'AdditionalBLF',
    event: 'SETTINGS_ADDITIONAL_BLF',
    text: 'ADDITIONAL_BLF_TEXT',
  }),
  noContentBL: makePage({
    view: 'NoContentBL',
    event: 'SETTINGS_ADDITIONAL_BLACKLIST',
    text: 'ADDITIONAL_BLACK_LIST_TEXT',
  }),
  addSettRestr: makePage({
    view: 'AdditionalRestriction',
    event: 'SETTINGS_ADDITIONAL_RESTRICTION',
    text: 'ADDITIONAL_RESTRICTION_TEXT',
  }),
  addSettMissed: missed,
  additionalNoRuleMissed: missed,
  addSettSMS: sms,
  additionalNoRuleSMS: sms,
  addCallbackWidget: makePage({
    view: 'AdditionalCallbackWidget',
    event: 'SETTINGS_ADDITIONAL_CALLBACK',
    text: 'ADDITIONAL_CALLBACK_WIDGET_TEXT',
  }),
  addSipReg: sipRegistration,
  additionalNoRuleSipReg: sipRegistration,
  addSipRout: sipForwarding,
  additionalNoRuleSipUriTrans: sipForwarding,
  additionalNoRule: makePage({ view: 'AdditionalNoRule' }),
}
