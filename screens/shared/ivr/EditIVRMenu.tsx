import { useState, type Ref } from 'react'
import { View } from 'react-native'
import { featureConfig } from '@/core/access/featureConfig'
import { ampEvents } from '@/core/analytics/ampEvents'
import { amplitudeEvent } from '@/core/analytics/amplitude'
import type { GetTemplateIvr } from '@/core/company/voiceMenus'
import { MAX_COUNT_BUTTONS } from '@/core/config/constants'
import type { IvrMap, IvrMenu } from '@/core/requests/numbers'
import { SceneRouter } from '@/core/router'
import { useTexts } from '@/texts/useTexts'
import { WhiteButton } from '@/ui/buttons/WhiteButton'
import { LeftRightPadding, ViewCard } from '@/ui/pages/Layout'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { P, StyledInfo } from '@/ui/texts/Typography'
import { findKey } from './changeMenus'
import { getButtonName, getButtonSmallLeftText, getKeyIcon, type IvrTargets } from './keyNames'
import { NameAndMessage, type NameHandle } from './NameAndMessage'

export interface EditIVRMenuProps extends IvrTargets {
  ref?: Ref<NameHandle>
  /** Id of the menu in `data`. */
  name: string
  /** Told the whole map after each change. */
  editIVR: (menus: IvrMap) => void
  getTemplateIvr: GetTemplateIvr
  /** Titles of the keys that lead here. */
  title?: string
  /** 1 for the first menu that a caller hears. */
  LevelIVR: number
  /** It belongs to a route that the company has added itself. */
  routerIsCustom?: boolean
}

/** One voice menu: what its keys lead to and, below the first level, its name and message. */
export function EditIVRMenu({ ref, ...props }: EditIVRMenuProps) {
  const { data = {}, name, editIVR, title = '', LevelIVR } = props
  const texts = useTexts()
  const menu = data[name]
  const [count, setCount] = useState(() => countRows(menu))
  const isNested = LevelIVR > 1

  if (!featureConfig.ivr) {
    return (
      <>
        <CommonTitle>{texts.IVT_TITLE}</CommonTitle>
        <ViewCard leftRightMargin>
          <P>{texts.TELNUMS_IVR_ALERT}</P>
        </ViewCard>
      </>
    )
  }

  function addRow() {
    const next = Math.min(count + 1, MAX_COUNT_BUTTONS)
    amplitudeEvent(ampEvents.IVR_ADD_BUTTON, { button: next % 10 })
    setCount(next)
  }

  function openKey(button: string, isLastRow: boolean) {
    const { accounts, groups, getTemplateIvr, routerIsCustom } = props
    const isDigit = button !== 'timeout'
    if (isDigit) amplitudeEvent(ampEvents.IVR_EDIT_BUTTON, { button: Number(button) })
    SceneRouter.open('editIVRButton', {
      title: title + (isDigit ? `${texts.IVR_BUTTON} ${button}` : texts.ADDITIONAL_SIPURITRANS_TITLE),
      button,
      nameIVR: name,
      ivr: data,
      editIVR,
      getTemplateIvr,
      accounts,
      groups,
      LevelIVR,
      routerIsCustom,
      isLast: isLastRow || ['0', ...ALWAYS_THERE].includes(button),
      onRowRemoved: () => setCount(count - 1),
    })
  }

  function drawKey(button: string, isLastRow = false) {
    const item = findKey(menu, button)
    const isDigit = button !== 'timeout'
    const name = getButtonName(texts, props, item)
    const kind = isDigit ? getButtonSmallLeftText(texts, item?.Action) : undefined
    return (
      <UniversalRow
        key={button}
        leftIcon={{ name: getKeyIcon(button) }}
        leftText={name}
        leftSmallText={kind}
        accessibilityLabel={
          isDigit ? [`${texts.IVR_BUTTON} ${button}`, name, kind].filter(Boolean).join(', ') : undefined
        }
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        testID={`ivr_key_${button}`}
        onPress={() => openKey(button, isLastRow)}
      />
    )
  }

  return (
    <View>
      <CommonTitle>{texts.IVT_TITLE}</CommonTitle>
      {isNested && <NameAndMessage ref={ref} menus={data} id={name} editIVR={editIVR} />}
      {Array.from({ length: count }, (_, index) => drawKey(String((index + 1) % 10), index + 1 === count))}
      {count < MAX_COUNT_BUTTONS && (
        <LeftRightPadding>
          <WhiteButton text={texts.IVR_ADD_BUTTON} marginTop={10} marginBottom={10} testID="ivr_add" onPress={addRow} />
        </LeftRightPadding>
      )}
      {isNested && (
        <UniversalRow
          leftIcon={{ name: 'icons_button_10_hashtag' }}
          leftText={texts.IVR_BACK_MENU}
          accessibilityLabel={`${texts.IVR_BUTTON} #, ${texts.IVR_BACK_MENU}`}
        />
      )}
      <CommonTitle>{texts.IVR_TIMEOUT_BUTTON}</CommonTitle>
      {drawKey('timeout')}
      <LeftRightPadding>
        <StyledInfo>{texts.IVR_TIMEOUT_TEXT}</StyledInfo>
      </LeftRightPadding>
    </View>
  )
}

/** Their rows can't be removed. */
const ALWAYS_THERE = ['1', '2', '3']

/** As many as it takes to show the last key that is set; key 0 is the tenth. */
function countRows(menu: IvrMenu | undefined) {
  const places = (menu?.Items ?? []).map(({ Button }) => (Button === '0' ? MAX_COUNT_BUTTONS : Number(Button)))
  return Math.max(ALWAYS_THERE.length, ...places.filter(place => place <= MAX_COUNT_BUTTONS))
}
