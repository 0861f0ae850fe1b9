import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { report } from '@/core/analytics/report'
import {
  isDeviceContactsAvailable,
  requestDeviceContactsPermission,
  setContactSynchronizationEnabled,
  storeDeviceContacts,
} from '@/core/device/contacts'
import { SceneRouter } from '@/core/router'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { currentTexts } from '@/texts/table'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { SwitchPane } from '@/ui/rows/SwitchPane'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { StyledInfo } from '@/ui/texts/Typography'
import { showWayToSettings } from './showWayToSettings'

const SETTLE_MS = 500

/** Whether the history shows the names of the phone book. */
export function ContactSynchronization() {
  const texts = useTexts()
  const { isOn, isApplied, press } = useContactsSwitch()
  return (
    <Page title={texts.CONTACT_SYNCHRONIZATION_TITLE} back={{ action: 'settings' }}>
      <SwitchPane testID="contacts_switch" title={texts.CONTACT_SYNCHRONIZATION} value={isOn} onValueChange={press} />
      <HorisontalLine />
      <StyledInfo topMargin={14} paddingLeftRight={16}>
        {isApplied ? texts.CONTACT_SYNCHRONIZATION_ON_TEXT : texts.CONTACT_SYNCHRONIZATION_OFF_TEXT}
      </StyledInfo>
    </Page>
  )
}

/** The switch moves at once; what follows from it waits until the finger has come to rest. */
function useContactsSwitch() {
  const { id: scene } = useScene()
  const isEnabled = useAppSelector(state => state.settings.contactSynchronizationEnabled)
  const [isOn, setOn] = useState(isEnabled)
  const [isApplied, setApplied] = useState(isEnabled)
  /** The system will not ask any more: the next refusal explains the way. */
  const isRefusedForGood = useRef(false)

  function turnOff() {
    setOn(false)
    setApplied(false)
    setContactSynchronizationEnabled(false)
  }

  async function apply(next: boolean) {
    if (!next) return setContactSynchronizationEnabled(false)
    await requestDeviceContactsPermission(
      () => {
        report('contacts_allow_settings', ampEvents.CONTACTS_ALLOW)
        setContactSynchronizationEnabled(true)
        void storeDeviceContacts().catch(() => {}) // the earlier copy stays
      },
      isForGood => {
        report('contacts_disallow_settings', ampEvents.CONTACTS_DISALLOW)
        if (isRefusedForGood.current) return void showWay(turnOff)
        isRefusedForGood.current = isForGood
        turnOff()
      },
    )
  }

  const open = useEffectEvent(async () => {
    report('screen_ShowContacts', ampEvents.CONTACTS)
    isRefusedForGood.current = !(await isDeviceContactsAvailable())
    if (isApplied) await apply(true)
  })
  useEffect(() => void open(), [])

  const settle = useEffectEvent(() => {
    if (isOn === isApplied || (scene && !SceneRouter.isOnTop(scene))) return
    setApplied(isOn)
    void apply(isOn)
  })
  useEffect(() => {
    const rest = setTimeout(() => settle(), SETTLE_MS)
    return () => clearTimeout(rest)
  }, [isOn])

  function press(next: boolean) {
    if (next) report('switch_on_contacts', ampEvents.CONTACTS_ON)
    else report('switch_off_contacts', ampEvents.CONTACTS_OFF)
    setOn(next)
  }

  return { isOn, isApplied, press }
}

const showWay = (onClose: () => void) =>
  showWayToSettings({
    title: currentTexts.PERMISSIONS_TITLE_CONTACT,
    text: currentTexts.PERMISSIONS_TEXT_CONTACT,
    button: currentTexts.PERMISSIONS_OPEN_SETTINGS,
    staysOpen: true,
    onClose,
  })
