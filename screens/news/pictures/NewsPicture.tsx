import { StyleSheet, View } from 'react-native'
import type { NewsPicture as Name } from '@/core/news/types'
import { Picture } from '@/ui/pictures/Picture'
import type { Part } from '@/ui/pictures/shapes'
import { useScreenSize } from '@/ui/useScreenSize'
import { companyPictures } from './company'
import { historyPictures } from './history'
import { talkPictures } from './talks'

const BOX = { width: 360, height: 360 }
/** What the head of the story and the words take. */
const OTHERS_HEIGHT = 350

const pictures: Record<Name, readonly Part[]> = {
  card1: historyPictures.filter,
  card2: talkPictures.status,
  card3: talkPictures.review,
  card4: talkPictures.missed,
  card5: talkPictures.sharing,
  card6: historyPictures.internalHistory,
  card7: historyPictures.slider,
  card8: talkPictures.emotions,
  card9: talkPictures.blacklist,
  card10: historyPictures.blockFromHistory,
  card11: historyPictures.note,
  card12: historyPictures.favourite,
  card13: companyPictures.greeting,
  card14: companyPictures.numbers,
  card15: companyPictures.recorder,
  card16: companyPictures.night,
}

/** Drawn in the colours of the theme, so that it suits light and dark pages. It keeps to the end that doesn't fade. */
export function NewsPicture({ name, isAtBottom }: { name: Name; isAtBottom?: boolean }) {
  const { width, height } = useScreenSize()
  const free = height - OTHERS_HEIGHT
  const side = Math.min(width, free)
  return (
    <View style={[styles.place, isAtBottom ? styles.atBottom : { paddingTop: (free - side) / 2 }]}>
      <View style={{ width: side, height: side }}>
        <Picture parts={pictures[name]} box={BOX} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  place: { flex: 1, alignItems: 'center' },
  atBottom: { justifyContent: 'flex-end', paddingBottom: 12 },
})
