/*
 * Tells how large a news picture is and at which end it fades, for the platform the app runs on.
 * The table has an entry for each picture name, which its type enforces, and the lookup picks one
 * size from it and adds the fade.
 */
import type { NewsPicture } from '@/core/news/types'
import { isIos } from '@/platform/look'
import type { NewsCardProps } from '../NewsCard'

/**
 * The scale differs from card to card: 375 by 692 for card4 is the same shape as 1500 by 2768 for
 * card7.
 */
type Size = readonly [width: number, height: number]
type Fade = Pick<NewsCardProps, 'isTopGradient' | 'isDoubleGradient'>

const top: Fade = { isTopGradient: true }

/** The proportions of each picture in the look of iOS and of Android, and where it fades. */
const places: Record<NewsPicture, readonly [ios: Size, android: Size, fade?: Fade]> = {
  card1: [
    [1125, 1638],
    [1080, 1443],
  ],
  card2: [[1125, 1680], [1080, 1626], top],
  card3: [
    [1125, 1620],
    [1080, 1662],
  ],
  card4: [
    [375, 692],
    [360, 694],
  ],
  card5: [[1500, 2072], [1440, 1880], top],
  card6: [
    [1500, 1832],
    [1440, 1744],
  ],
  card7: [
    [1500, 2768],
    [360, 688],
  ],
  card8: [[1500, 1634], [1440, 1656], top],
  card9: [
    [1500, 1920],
    [1440, 1924],
  ],
  card10: [
    [1500, 1720],
    [1440, 1712],
  ],
  card11: [
    [1500, 1744],
    [1440, 1824],
  ],
  card12: [
    [1500, 1744],
    [1440, 1736],
  ],
  card13: [
    [1500, 1996],
    [1440, 2068],
  ],
  card14: [
    [1290, 1722],
    [1080, 1308],
  ],
  card15: [[1290, 1788], [1080, 1374], isIos ? top : { isDoubleGradient: true }],
  card16: [
    [1290, 1854],
    [1080, 1407],
  ],
}

const SMALL_CARD4: Size = [320, 464]

export function findPlace(picture: NewsPicture, isSmallScreen: boolean) {
  const [ios, android, fade] = places[picture]
  // Card4 alone has a size for small screens, and on iOS only; Android keeps 360 by 694.
  const isSmall = isIos && isSmallScreen && picture === 'card4'
  const [imageWidth, imageHeight] = isSmall ? SMALL_CARD4 : isIos ? ios : android
  // Without a fade the spread adds nothing, so the result then has just the two sizes.
  return { imageWidth, imageHeight, ...fade }
}
