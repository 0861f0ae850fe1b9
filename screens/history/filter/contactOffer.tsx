import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import { analyticsEvent } from '@/core/analytics/events'
import {
  isDeviceContactsAvailable,
  requestDeviceContactsPermission,
  setContactSynchronizationEnabled,
  storeDeviceContacts,
} from '@/core/device/contacts'
import { SceneRouter } from '@/core/router'
import { store } from '@/core/store/store'
import { storage } from '@/platform/storage'
import { currentTexts } from '@/texts/table'
import { ContactSyncronizationPopup } from './ContactSyncronizationPopup'

const OFFERED = 'contactSyncronizationPopup'

let offer: Promise<void> | undefined

/**
 * Offers once on a device to show the names of its phone book. All pages share the one check; who sees no clients there
 * is not asked, then or later.
 */
export const offerContactNames = (hasClients: boolean) => (offer ??= checkOnce(hasClients))

async function checkOnce(hasClients: boolean) {
  const isAvailable = await isDeviceContactsAvailable()
  const wasOffered = await storage.get(OFFERED)
  await storage.remember(OFFERED, 'alreadyShown')
  if (hasClients && isAvailable && !wasOffered && !store.getState().settings.contactSynchronizationEnabled) openOffer()
}

function openOffer() {
  analyticsEvent('show_contacts')
  amplitudeEvent(ampEvents.HISTORY_SHOW_CONTACTS)
  const id = SceneRouter.open('swiperCard', {
    name: currentTexts.CONTACT_SYNCHRONIZATION,
    content: <ContactSyncronizationPopup onConfirm={confirm} />,
    cancelMethod: reportRefusal,
  })

  function confirm() {
    analyticsEvent('enable_show_contacts')
    amplitudeEvent(ampEvents.HISTORY_SHOW_CONTACTS_ON)
    void requestDeviceContactsPermission(
      () => {
        SceneRouter.close(id)
        void showNames()
      },
      () => {
        SceneRouter.close(id)
        reportRefusal()
      },
    )
  }
}

async function showNames() {
  analyticsEvent('contacts_allow_history')
  amplitudeEvent(ampEvents.HISTORY_SHOW_CONTACTS_ALLOW)
  setContactSynchronizationEnabled(true)
  await storeDeviceContacts().catch(() => {}) // the app reads the phone book again whenever it comes to the front
}

function reportRefusal() {
  analyticsEvent('contacts_disallow_history')
  amplitudeEvent(ampEvents.HISTORY_SHOW_CONTACTS_DISALLOW)
}
