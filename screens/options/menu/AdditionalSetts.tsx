import { Fragment } from 'react'
import { ampEvents } from '@/core/analytics/ampEvents'
import { useOpened } from '@/core/analytics/useOpened'
import { useAnswer } from '@/core/loading/useAnswer'
import { getInfoMoreSettings } from '@/core/requests/settings'
import { SceneRouter } from '@/core/router'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { Page } from '@/ui/pages/Page'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { useScreenSize } from '@/ui/useScreenSize'
import { listOptions, type OptionRow } from './optionRows'

/** The company's additional options, most of which are set up in the web interface. */
export function AdditionalSetts() {
  const texts = useTexts()
  const { isSmallScreen } = useScreenSize()
  const answer = useAnswer(getInfoMoreSettings())
  const sections = answer.data ? listOptions(answer.data, texts, isSmallScreen) : []

  useOpened('AdditionalSetts', ampEvents.SETTINGS_ADDITIONAL_SETS)

  return (
    <Page hasTabBar title={texts.SETTINGS_ADDITIONAL_TITLE} back={{ action: 'settings' }} loaded={answer}>
      {sections.map(({ title, note, rows }, index) => (
        <Fragment key={title}>
          {index > 0 && <HorisontalLine large />}
          <CommonTitle smallText={note}>{title}</CommonTitle>
          {isIos && <HorisontalLine leftRightMargin />}
          {rows.map(row => (
            <Option key={row.id} row={row} isLast={row === rows.at(-1) && index < sections.length - 1} />
          ))}
        </Fragment>
      ))}
    </Page>
  )
}

function Option({ row: { id, title, icon, count }, isLast }: { row: OptionRow; isLast: boolean }) {
  return (
    <UniversalRow
      testID={id}
      leftIcon={icon && { name: icon }}
      leftText={title}
      rightText={count}
      rightIcon={{ name: 'angle_right', color: 'MIST10' }}
      disableBottomLine={isLast}
      nextSceneKey={id}
      onPress={() => SceneRouter.open(id, { title })}
    />
  )
}
