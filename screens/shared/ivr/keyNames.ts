import type { IconName } from '@/assets/icon_sets/names'
import type { IvrAction } from '@/core/company/ivrTypes'
import type { IvrMap, IvrMenuItem, IvrsReply } from '@/core/requests/numbers'
import type { Texts } from '@/texts/keys'

/** What the keys of a menu can lead to. */
export interface IvrTargets {
  data?: IvrMap
  accounts?: NonNullable<IvrsReply['accounts']>['users']
  groups?: IvrsReply['groups']
}

/** Name of what a key leads to; empty when that is gone. */
export function getButtonName(texts: Texts, { data, accounts, groups }: IvrTargets, item: IvrMenuItem | undefined) {
  switch (item?.Action) {
    case 'group':
      return groups?.find(({ id }) => id === item.Data)?.n ?? ''
    case 'acc':
      return accounts?.find(({ l }) => l === item.Data)?.n ?? ''
    case 'fax':
      return texts.FAX_COMPANY
    case 'company_vm':
      return texts.ADDITIONAL_AM
    case 'ivr':
      return data?.[item.Data ?? '']?.Name || texts.IVR_MENU
    default:
      return texts.IVR_BUTTON_NO_SELECTED
  }
}

/** Says what kind of thing the name is of, where the name alone doesn't. */
export function getButtonSmallLeftText(texts: Texts, action: IvrAction | undefined) {
  if (action === 'group') return texts.GROUP
  if (action === 'acc') return texts.ACCOUNT
  return action === 'ivr' ? texts.IVR_MENU : undefined
}

/** `button` is a digit or "timeout". */
export const getKeyIcon = (button: string) => (button === 'timeout' ? 'redirect' : `icons_button_${button}`) as IconName
