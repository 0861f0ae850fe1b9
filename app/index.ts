import { registerRootComponent } from 'expo'
import { LogBox } from 'react-native'
import { APPMETRICAKEY } from '@/core/config/constants'
import { initPush } from '@/core/device/push'
import { followTouches } from '@/platform/afterTouch'
import { usageAnalytics } from '@/platform/analyticsServices'
import { loadFonts } from '@/platform/fonts'
import { pressBySpace } from '@/platform/press'
import { keepSplashScreen } from '@/platform/systemWindow'
import { ProviderApp } from './ProviderApp'

LogBox.ignoreLogs(['Remote debugger'])
keepSplashScreen()
loadFonts()
pressBySpace()
followTouches()
initPush()
usageAnalytics.start(APPMETRICAKEY)
registerRootComponent(ProviderApp)
