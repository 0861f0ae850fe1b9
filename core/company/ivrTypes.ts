import type { IconName } from '@/assets/icon_sets/names'
import type { IvrMenuItem } from '@/core/requests/numbers'
import { currentTexts } from '@/texts/table'

/** What a key of a voice menu leads to. */
export const IVR_TYPES = {
  GROUP: 'group',
  ACCOUNT: 'acc',
  /** The company's answering machine. */
  VM: 'company_vm',
  /** The company's fax. */
  FAX: 'fax',
  /** A menu below this one. */
  IVR: 'ivr',
  /** Nothing: such a key isn't stored. */
  NO_SELECT: 'no_select',
} as const

export type IvrAction = NonNullable<IvrMenuItem['Action']>
export type IvrType = IvrAction | typeof IVR_TYPES.NO_SELECT

/** What may be chosen for a key, with its words, in the order of the list. */
export function TEXT_IVR_TYPES(srv: readonly string[] = [], hasMenus = false): Partial<Record<IvrType, string>> {
  return {
    no_select: currentTexts.IVR_BUTTON_NO_SELECTED,
    group: currentTexts.GROUP,
    acc: currentTexts.ACCOUNT,
    company_vm: currentTexts.AM,
    ...(hasMenus && { ivr: currentTexts.IVR_MENU }),
    ...(srv.includes('fax') && { fax: currentTexts.FAX }),
  }
}

export const IVR_ICONS: Record<IvrAction, IconName> = {
  group: 'department',
  acc: 'manager',
  fax: 'fax',
  company_vm: 'voicemail',
  ivr: 'voice_menu',
}
