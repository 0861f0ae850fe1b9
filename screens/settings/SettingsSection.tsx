import { SceneRouter, type SceneKey } from '@/core/router'
import { CommonTitle } from '@/ui/CommonTitle'
import { UniversalRow } from '@/ui/UniversalRow'
import { shownRows, type SettingsRow } from './settingsRows'

const ICON_SIZE = 30

/** Rows under a title; without any row there is no title either. */
export function SettingsSection({ title, rows }: { title: string; rows: readonly SettingsRow[] }) {
  const shown = shownRows(rows)
  if (!shown.length) return null

  return (
    <>
      <CommonTitle>{title}</CommonTitle>
      {shown.map((row, index) => (
        <UniversalRow
          key={row.action}
          testID={`settings_${row.action}`}
          leftText={row.title}
          leftIcon={row.leftIcon && { name: row.leftIcon, size: ICON_SIZE }}
          rightText={row.rightText || undefined}
          rightTextWidth={typeof row.rightText === 'string' ? 130 : 70}
          rightIcon={{ name: 'angle_right', size: ICON_SIZE, color: 'MIST15' }}
          disableBottomLine={index === shown.length - 1}
          nextSceneKey={row.action as SceneKey}
          onPress={() => open(row)}
        />
      ))}
    </>
  )
}

function open({ action, props = {}, onPress, onOpen }: SettingsRow) {
  if (onPress) return onPress()
  onOpen?.()
  if (SceneRouter.has(action)) SceneRouter.open(action, props)
}
