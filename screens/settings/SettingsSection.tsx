/*
 * Draws a titled group of rows and decides what a tap on one does. A row with its own onPress runs
 * just that; any other opens the scene named by its action.
 */
import { SceneRouter } from '@/core/router'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import type { SettingsRow } from './settingsRows'

const ICON_SIZE = 30

/** Rows under a title; without any row there is no title either. */
export function SettingsSection({ title, rows }: { title: string; rows: readonly SettingsRow[] }) {
  // Hidden rows go first, so that the last visible row is the one without a bottom line.
  const shown = rows.filter(row => !row.isHide)
  if (!shown.length) return null

  // A count of 0 turns into undefined through `||`, so such a row shows no number.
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
          nextSceneKey={row.onPress ? undefined : row.action}
          onPress={() => open(row)}
        />
      ))}
    </>
  )
}

function open(row: SettingsRow) {
  if (row.onPress) return row.onPress()
  row.onOpen?.()
  SceneRouter.open(row.action, row.props ?? {})
}
