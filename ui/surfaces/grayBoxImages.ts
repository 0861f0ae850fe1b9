/*
 * Maps each picture of a grey box to its bundled file. The key joins name, colour scheme and look
 * with underscores, just as GrayBoxImage builds it. The imports name their files outright because
 * the bundler has to find them at build time; a path put together at run time would not work.
 */
import type { ImageSourcePropType } from 'react-native'
import crmsDark from '@/assets/images/crms_dark.png'
import crmsLight from '@/assets/images/crms_light.png'
import groupsAndroid from '@/assets/images/groups-not-avaliable_android.png'
import groupsDarkAndroid from '@/assets/images/groups-not-avaliable_dark_android.png'
import groupsDarkIos from '@/assets/images/groups-not-avaliable_dark_ios.png'
import groupsIos from '@/assets/images/groups-not-avaliable_ios.png'
import statisticDarkAndroid from '@/assets/images/statistic-not-avialiable_dark_android.png'
import statisticDarkIos from '@/assets/images/statistic-not-avialiable_dark_ios.png'
import statisticLightAndroid from '@/assets/images/statistic-not-avialiable_light_android.png'
import statisticLightIos from '@/assets/images/statistic-not-avialiable_light_ios.png'

/**
 * A new name needs four entries below, one for each pair of scheme and look, or the Record won't
 * compile. Where both looks share a picture, as with crms, the same import stands twice.
 */
export type GrayBoxImageName = 'crms' | 'groups-not-avaliable' | 'statistic-not-avialiable'

/** By name, colour scheme and look. */
export const grayBoxImages: Record<
  `${GrayBoxImageName}_${'light' | 'dark'}_${'ios' | 'android'}`,
  ImageSourcePropType
> = {
  crms_light_ios: crmsLight,
  crms_light_android: crmsLight,
  crms_dark_ios: crmsDark,
  crms_dark_android: crmsDark,
  'groups-not-avaliable_light_ios': groupsIos,
  'groups-not-avaliable_light_android': groupsAndroid,
  'groups-not-avaliable_dark_ios': groupsDarkIos,
  'groups-not-avaliable_dark_android': groupsDarkAndroid,
  'statistic-not-avialiable_light_ios': statisticLightIos,
  'statistic-not-avialiable_light_android': statisticLightAndroid,
  'statistic-not-avialiable_dark_ios': statisticDarkIos,
  'statistic-not-avialiable_dark_android': statisticDarkAndroid,
}
