/*
 * Describes the settings rows as data, which SettingsSection then draws and opens. A row either
 * opens a scene or does something of its own, and the two kinds form one union. Personal rows
 * follow from the stored settings, company rows from the role and the counts. Unavailable settings
 * are mostly marked with isHide, while a role without rights gets no company rows at all.
 */
import type { IconName } from '@/assets/icon_sets/names'
import {
  userAccessCanAddAccount,
  userAccessCanAddGroup,
  userAccessCanDeleteAccount,
  userAccessCanDeleteGroup,
} from '@/core/access/access'
import { featureConfig } from '@/core/access/featureConfig'
import { userRightsKeys } from '@/core/access/roles'
import type { AccountRole } from '@/core/config/accountRole'
import type { DomainInfo } from '@/core/requests/settings'
import type { SceneKey } from '@/core/router'
import type { SettingsState } from '@/core/store/slices/settings'
import type { Texts } from '@/texts/keys'
import { getDefaultLanguageCode, LANGUAGE_INFO, LANGUAGE_SETTINGS } from '@/texts/languages'
import { darkThemeAvialiable } from '@/theme/themes'
import { themeModes } from './themeModes'

interface RowLook {
  title: string
  isHide?: boolean
  leftIcon?: IconName
  /** The setting's current value, or how many there are. */
  rightText?: string | number
}

interface SceneOpener extends RowLook {
  /** The scene that the row opens. */
  action: SceneKey
  /**
   * Handed to the scene as it opens; without it the scene gets an empty object.
   */
  props?: object
  /** Called just before it opens. */
  onOpen?: () => void
  /**
   * Declared only to tell the union's two kinds apart: once onPress is ruled out, TypeScript knows
   * that action is a SceneKey.
   */
  onPress?: undefined
}

/**
 * Its action can be any string, as it serves just for the React key and the testID. It has to be
 * unique within a section.
 */
interface Doer extends RowLook {
  /** The row's name. */
  action: string
  onPress: () => void
}

export type SettingsRow = SceneOpener | Doer

export function personalRows(settings: SettingsState, texts: Texts): SettingsRow[] {
  const { partner, themeMode, language, pushEnabled, contactSynchronizationEnabled } = settings
  const onOff = (isOn: boolean) => (isOn ? texts.ON_PLURAL : texts.OFF_PLURAL)

  // Missing values are shown by their defaults: no theme mode reads as light, no language as the
  // default one. The language row needs a real choice, so a partner with one language, or with no
  // entry at all (length 0), has it hidden.
  return [
    { action: 'profileAccount', title: texts.SETTINGS_PROFILE },
    {
      action: 'themeMode',
      title: texts.THEME_MODE,
      isHide: !darkThemeAvialiable(partner),
      rightText: themeModes(texts)[themeMode ?? 'light'].title,
    },
    {
      action: 'pushNotifications',
      title: texts.PUSH,
      isHide: !featureConfig.pushNotification,
      rightText: onOff(pushEnabled),
    },
    {
      action: 'language',
      title: texts.SETTINGS_LANGUAGE,
      isHide: (LANGUAGE_SETTINGS[partner]?.length ?? 0) < 2,
      rightText: LANGUAGE_INFO[language ?? getDefaultLanguageCode()],
    },
    {
      action: 'contactSynchronization',
      title: texts.CONTACT_SYNCHRONIZATION_TITLE,
      rightText: onOff(contactSynchronizationEnabled),
    },
  ]
}

/** The company's settings: all of them for an administrator, the people for a department head. */
export function companyRows(role: AccountRole, partner: string, counts: DomainInfo, texts: Texts): SettingsRow[] {
  const isAdministrator = role === userRightsKeys.ADMINISTRATOR
  // Any other role gets an empty list, and with it the whole section disappears.
  if (!isAdministrator && role !== userRightsKeys.GROUP_HEAD) return []

  // Rights are worked out here and travel as props, so the opened scenes are told what this role
  // may add or delete. While the counts are unknown, rightText is undefined and the rows still
  // work.
  const people: SettingsRow[] = [
    {
      action: 'accounts',
      title: texts.SETTINGS_ACCOUNTS,
      props: { canAddAccount: userAccessCanAddAccount(role), canDeleteAccount: userAccessCanDeleteAccount(role) },
      rightText: counts.acc,
    },
    {
      action: 'groups',
      title: texts.SETTINGS_GROUPS,
      props: { canAddGroup: userAccessCanAddGroup(role), canDeleteGroup: userAccessCanDeleteGroup(role) },
      rightText: counts.gr,
    },
  ]
  if (!isAdministrator) return people

  // The administrator's list starts with the same two rows that a department head sees. SIM cards
  // stay hidden for every partner but duskvane.
  return [
    ...people,
    { action: 'phones', title: texts.SETTINGS_PHONES, rightText: counts.telnumsCount },
    {
      action: 'simCards',
      title: texts.SETTINGS_SIM_CARD,
      isHide: partner !== 'duskvane',
      rightText: counts.simsCount,
    },
    { action: 'integrations', title: texts.SETTINGS_INTEGRATIONS, rightText: counts.crmCount },
    { action: 'additional', title: texts.SETTINGS_ADDITIONAL },
  ]
}
