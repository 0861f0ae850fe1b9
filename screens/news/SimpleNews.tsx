/*
 * Lists news cards under the version each group belongs to, inside a popup card. The screen drops
 * empty groups and turns their order round, then hands them to an inner component that draws the
 * heading, a line for each version and a pressable row for each card. A press goes to the card's
 * own method, while opening and cancelling are reported to analytics.
 */
import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { report } from '@/core/analytics/report'
import type { NewsCardGroup } from '@/core/news/types'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { SwiperCard } from '@/ui/popups/SwiperCard'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { oneLine } from '@/ui/texts/fittedText'
import { H1, P } from '@/ui/texts/Typography'

/** The news as a list, the newest version first. */
export function SimpleNews({ infoCards, onClose }: { infoCards: readonly NewsCardGroup[]; onClose?: () => void }) {
  const texts = useTexts()
  useEffect(() => report('anons_alt_open', 'anons_alt_open'), [])

  // The groups come in with the oldest first, so versions 1, 2 and 3 with nothing in 2 become 3,
  // 1. The filter makes a new array, which is why reversing in place leaves the caller's list as
  // it was.
  const groups = infoCards.filter(({ cards }) => cards.length > 0).reverse()
  return (
    <SwiperCard
      name={texts.SETTINGS_NEWS}
      cancelMethod={() => report('anons_alt_close', 'anons_alt_close')}
      onClose={onClose}
      content={<Groups groups={groups} />}
    />
  )
}

/**
 * The picture name serves as key and as test id, so it must not occur twice within a version. A
 * large line goes above each card but the first, which already has the line under the version
 * above it.
 */
function Groups({ groups }: { groups: readonly NewsCardGroup[] }) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  return (
    <View style={styles.list}>
      <H1 {...oneLine(texts.SETTINGS_NEWS)} style={styles.heading}>
        {texts.SETTINGS_NEWS}
      </H1>
      {groups.map(({ version, cards }) => (
        <View key={version} style={styles.group}>
          <P color="MIST30" fontSize={12} lineHeight={16} bottom={14} style={styles.sides}>
            {`${texts.ANONS_VERSION} ${version}`}
          </P>
          <HorisontalLine leftRightMargin />
          {cards.map(({ picture, title, text, methodButton }, index) => (
            <View key={picture}>
              {index > 0 && <HorisontalLine large />}
              <UniversalRow
                isNews
                testID={`news_${picture}`}
                leftText={title}
                leftSmallText={text}
                rightIcon={{ name: 'angle_right', size: 30, color: 'MIST15' }}
                disableBottomLine
                onPress={() => methodButton(true)}
              />
            </View>
          ))}
        </View>
      ))}
    </View>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    list: { paddingBottom: 40 },
    heading: {
      ...constants.fontHeavy,
      marginBottom: constants.contentPadding,
      marginHorizontal: constants.containerPadding,
      fontSize: constants.fonSize34,
      lineHeight: 41,
    },
    group: { paddingBottom: 20 },
    sides: { paddingHorizontal: constants.containerPadding },
  })
