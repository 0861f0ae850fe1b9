import { useEffect, useState } from 'react'
import { report } from '@/core/analytics/report'
import { hasNewsSince } from '@/core/news/hasNews'
import { SceneRouter } from '@/core/router'
import { useAppSelector } from '@/core/store/store'
import { storage } from '@/platform/storage'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { Indicator } from '@/ui/surfaces/Indicator'

/** Leads to the news that came with the last update, with the number of those that nobody has looked at. */
export function NewsRow() {
  const texts = useTexts()
  const unseen = useAppSelector(state => state.settings.newPage)
  const [oldVersion, setOldVersion] = useState<string | null>(null)

  useEffect(() => {
    void findVersion().then(setOldVersion, () => {})
  }, [])

  if (!oldVersion) return null
  return (
    <UniversalRow
      testID="settings_news"
      leftText={texts.SETTINGS_NEWS}
      leftIcon={{ name: 'small_rocket' }}
      rightContent={unseen > 0 ? <Indicator isBig num={unseen} /> : undefined}
      rightIcon={{ name: 'angle_right', size: 30, color: 'MIST15' }}
      disableBottomLine
      nextSceneKey="news"
      onPress={() => {
        report('anons_settings', 'anons_settings')
        SceneRouter.open('news', { oldVersion, withUpdateIndicator: false })
      }}
    />
  )
}

/** The version before the last update, if there has been any news since. */
async function findVersion() {
  const version = await storage.get('OLDVERSION')
  return (await hasNewsSince(version)) ? version : null
}
