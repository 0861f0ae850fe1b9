import { useRef } from 'react'
import { IVR_ICONS, TEXT_IVR_TYPES, type IvrType } from '@/core/company/ivrTypes'
import type { GetTemplateIvr } from '@/core/company/voiceMenus'
import { MAX_LVL_IVR } from '@/core/config/constants'
import type { IvrMap } from '@/core/requests/numbers'
import { askFirst } from '@/core/router/messages'
import { useScene } from '@/core/router/scene'
import { useAppSelector } from '@/core/store/store'
import { useTexts } from '@/texts/useTexts'
import { BottomView, ViewCard } from '@/ui/pages/Layout'
import { Page } from '@/ui/pages/Page'
import { SelectRow } from '@/ui/rows/SelectRow'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { P } from '@/ui/texts/Typography'
import { changeMenu } from '../shared/ivr/changeMenus'
import { EditIVRMenu } from '../shared/ivr/EditIVRMenu'
import { getButtonName, type IvrTargets } from '../shared/ivr/keyNames'
import type { NameHandle } from '../shared/ivr/NameAndMessage'
import { KeyPath } from './KeyPath'
import { RemoveKey } from './RemoveKey'
import { useKeyTarget } from './useKeyTarget'

export interface EditIVRButtonProps extends Omit<IvrTargets, 'data'> {
  /** The keys that lead here, and this one. */
  title: string
  /** A digit, or "timeout". */
  button: string
  /** Id of the menu that the key belongs to. */
  nameIVR: string
  /** All menus as they are when the screen opens. */
  ivr: IvrMap
  /** Told all menus when the screen closes, if anything has changed. */
  editIVR: (menus: IvrMap) => void
  getTemplateIvr: GetTemplateIvr
  /** Of the menu that the key belongs to. */
  LevelIVR: number
  /** That menu is the first one of a route that the company has added itself. */
  routerIsCustom?: boolean
  /** Tells at the foot whether the key can be removed, with the way to do so. */
  isLast: boolean
  /** The menu has a row less now. */
  onRowRemoved: () => void
}

/** Where one key of a voice menu leads, or where callers come who press nothing. */
export function EditIVRButton(props: EditIVRButtonProps) {
  const { title, button, accounts, groups, LevelIVR } = props
  const texts = useTexts()
  const scene = useScene()
  const srv = useAppSelector(state => state.login.srv ?? undefined)
  const nested = useRef<NameHandle>(null)
  const { item, menus, nestedId, change, choose, clear, pick, restore } = useKeyTarget(props)
  const action = item?.Action
  /** The menu that the key leads to. */
  const menuId = action === 'ivr' ? nestedId : undefined
  const allTypes = TEXT_IVR_TYPES(['fax'], true)
  const offered = TEXT_IVR_TYPES(srv, nestedId !== undefined && LevelIVR < MAX_LVL_IVR)

  async function leave() {
    const Name = menuId && menus[menuId]?.Name?.trim()
    if (menuId && Name) change(changeMenu(menus, menuId, { Name }))
    if (!menuId || Name) return scene.close()
    const isDropped = await askFirst({
      title: texts.IVR_NO_NAME_TITLE,
      text: texts.IVR_NO_NAME_TEXT,
      icon: { name: 'warning' },
      confirm: texts.DONT_SAVE,
      cancel: texts.IVR_FILL_NAME_CANCEL,
    })
    if (!isDropped) return nested.current?.focusInput()
    restore()
    scene.close()
  }

  return (
    <Page
      isForm
      title={title}
      header={{ titleContent: LevelIVR > 2 && nestedId && <KeyPath title={title} /> }}
      onBack={() => void leave()}
    >
      <CommonTitle>{texts.IVR_BUTTON_TITLE}</CommonTitle>
      <SelectRow
        title={allTypes[action ?? 'no_select'] ?? texts.IVR_BUTTON_NO_SELECTED}
        value=""
        leftIcon={action && { name: IVR_ICONS[action] }}
        items={(Object.keys(offered) as IvrType[]).map(key => ({
          key,
          text: offered[key] ?? '',
          icon: key === 'no_select' ? undefined : { name: IVR_ICONS[key] },
        }))}
        selectedKey={action ?? 'no_select'}
        onSelect={choose}
        testID="ivr_type"
      />
      {(action === 'group' || action === 'acc') && (
        <UniversalRow
          leftText={allTypes[action]}
          rightText={getButtonName(texts, { accounts, groups }, item)}
          rightTextWidth={180}
          rightIcon={{ name: 'angle_right', color: 'MIST15' }}
          nextSceneKey={action === 'acc' ? 'selectAccountPage' : 'selectGroupPage'}
          testID="ivr_target"
          onPress={() => pick(action, item?.Data)}
        />
      )}
      {menuId && (
        <EditIVRMenu
          ref={nested}
          data={menus}
          name={menuId}
          editIVR={change}
          getTemplateIvr={props.getTemplateIvr}
          accounts={accounts}
          groups={groups}
          title={title && `${title} -> `}
          LevelIVR={LevelIVR + 1}
        />
      )}
      {action === 'company_vm' && <Note>{texts.IVR_COMPANY_VM}</Note>}
      {action === 'fax' && <Note>{texts.IVR_COMPANY_FAX}</Note>}
      {button === 'timeout' && <Note>{texts.IVR_TIMEOUT_TEXT}</Note>}
      {props.isLast && (
        <RemoveKey
          button={button}
          isSet={!!item}
          hasMenusBelow={!!menuId && Object.keys(menus).filter(id => id.includes(menuId)).length > 1}
          onRemove={() => {
            clear()
            props.onRowRemoved()
            scene.close()
          }}
        />
      )}
      <BottomView />
    </Page>
  )
}

const Note = ({ children }: { children: string }) => (
  <ViewCard leftRightMargin marginTop={10}>
    <P>{children}</P>
  </ViewCard>
)
