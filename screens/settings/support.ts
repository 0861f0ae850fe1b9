/*
 * Finds out how the partner's support can be reached and offers it in popup lists. Contacts are
 * read from the store at the moment of asking and reduced to the usable ones. With a single line
 * its contacts are listed at once; with two, a first list asks for the line and a second one shows
 * its contacts. A tap on a contact reports the event and opens a link.
 */
import { userRole } from '@/core/access/access'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import type { PartnerInfo } from '@/core/requests/loginResult'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'
import { check, re } from '@/core/utils/patterns'
import { openLink } from '@/platform/links'
import { currentTexts } from '@/texts/table'
import type { PopupLeftIconItem } from '@/ui/popups/types'
import { getSupportMail } from './supportMail'

const ENTRANCE_MS = 200
/** The first list has to be gone before the second one comes. */
const SECOND_LIST_MS = 350

type Line = 'single' | 'support' | 'tech'

/** How one line of support is reached; what is missing can't be used. */
export interface Contacts {
  telnum?: string
  email?: string
  telegram?: string
  whatsapp?: string
}

interface SupportCategories {
  sup?: Contacts
  /** The line for technical questions, which only duskvane's customers have. */
  tech?: Contacts
}

/**
 * The event names for each line. Those starting with amp are keys of ampEvents, not events
 * themselves; `as const` keeps them literal, so that the lookup in openContacts passes the type
 * check.
 */
const reports = {
  single: { call: 'support_call', write: 'support_write', ampCall: 'FEEDBACK_CALL', ampWrite: 'FEEDBACK_WRITE' },
  support: {
    call: 'support_ui_call',
    write: 'support_ui_write',
    ampCall: 'FEEDBACK_UI_CALL',
    ampWrite: 'FEEDBACK_UI_WRITE',
  },
  tech: {
    call: 'support_tech_call',
    write: 'support_tech_write',
    ampCall: 'FEEDBACK_TECH_CALL',
    ampWrite: 'FEEDBACK_TECH_WRITE',
  },
} as const

export function findContacts(info: PartnerInfo, partner: string): SupportCategories {
  const sup = keepReachable({
    telnum: info.telnum,
    email: info.supportEmail,
    telegram: info.telegram,
    whatsapp: info.whatsapp,
  })
  const tech =
    partner === 'duskvane' ? keepReachable({ telnum: info.telnumTech, email: info.supportEmailTech }) : undefined
  return { sup, tech }
}

/**
 * Gives undefined rather than an object of blanks, so callers can test a line by its mere
 * presence. A sole email of 'support' fails the pattern, nothing else is left, and the line does
 * not exist.
 */
function keepReachable(contacts: Contacts): Contacts | undefined {
  const usable = { ...contacts, email: check(contacts.email, re.email) ? contacts.email : undefined }
  return Object.values(usable).some(Boolean) ? usable : undefined
}

/**
 * Reads the store directly, so it also works outside React, but a component that calls it is not
 * redrawn when the contacts change.
 */
export function getSupportCategory(): SupportCategories {
  const { login, settings } = store.getState()
  return findContacts(login.partnerInfo ?? {}, settings.partner)
}

export function checkSupportCategory(): boolean {
  const { sup, tech } = getSupportCategory()
  return !!(sup || tech)
}

/** Offers the ways to reach support; where there are two lines, the user first chooses one. */
export function renderSupport() {
  const { sup, tech } = getSupportCategory()
  amplitudeEvent(ampEvents.FEEDBACK_OPEN)
  // At most one of the two is defined here, and spreading undefined adds nothing, so the result is
  // simply the line that exists.
  if (!sup || !tech) return openContacts({ ...tech, ...sup }, 'single', 'support_open')

  // Returns the handler instead of running it: the reports and the timer start only when the user
  // taps the entry.
  const choose = (line: Line, contacts: Contacts, event: string, report: string) => () => {
    analyticsEvent(event)
    amplitudeEvent(report)
    setTimeout(() => openContacts(contacts, line), SECOND_LIST_MS)
  }
  // The first entry fills gaps from the technical line: if sup has only a telegram and tech a
  // number, the list offers both. Its own number or email wins where it has one.
  openList(
    [
      {
        text: currentTexts.SUPPORT_MENU_SETUP,
        method: choose(
          'support',
          { ...sup, telnum: sup.telnum || tech.telnum, email: sup.email || tech.email },
          'support_ui',
          ampEvents.FEEDBACK_UI,
        ),
      },
      { text: currentTexts.SUPPORT_MENU_TECH, method: choose('tech', tech, 'support_tech', ampEvents.FEEDBACK_TECH) },
    ],
    'support_open',
  )
}

function openContacts({ telnum, email, telegram, whatsapp }: Contacts, line: Line, openEvent?: string) {
  const texts = currentTexts
  const { call, write, ampCall, ampWrite } = reports[line]

  // The link is a function, so that a mail with its device facts is put together only on a tap,
  // not for each list shown.
  const entry = (
    icon: PopupLeftIconItem['icon'],
    text: string,
    event: string,
    report: string,
    link: () => string | Promise<string>,
  ) => ({
    icon,
    text,
    method: async () => {
      analyticsEvent(event)
      amplitudeEvent(report)
      await openLink(await link())
    },
  })
  // A missing contact leaves undefined or an empty string in its place, which the filter below
  // removes. A number such as '+7 800 1' becomes 'tel:+78001'. The messengers report the same
  // events whatever the line.
  const data = [
    telnum && entry('phone', texts.SETTINGS_SUPPORT_CALL, call, ampEvents[ampCall], () => getCallLink(telnum)),
    email &&
      entry('email', texts.SETTINGS_SUPPORT_EMAIL, write, ampEvents[ampWrite], () => getSupportMail(email, userRole())),
    telegram &&
      entry(
        'telegram',
        texts.SETTINGS_SUPPORT_TELEGRAM,
        'support_telegram',
        ampEvents.FEEDBACK_TELEGRAM,
        () => telegram,
      ),
    whatsapp &&
      entry(
        'whatsapp',
        texts.SETTINGS_SUPPORT_WHATSAPP,
        'support_whatsapp',
        ampEvents.FEEDBACK_WHATSAPP,
        () => whatsapp,
      ),
  ]
  openList(
    data.filter(item => !!item),
    openEvent,
  )
}

/** Numbers are written for people: blanks and brackets have no place in a link. */
const getCallLink = (telnum: string) => `tel:${telnum.replace(/[^\d+*#,;]/g, '')}`

function openList(data: PopupLeftIconItem[], openEvent?: string) {
  SceneRouter.open('popupLeftIcon', { data, speed: ENTRANCE_MS, onOpen: () => analyticsEvent(openEvent) })
}
