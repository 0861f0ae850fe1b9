import { View } from 'react-native'
import { WebPage } from '@/platform/webPage'
import { SpaceForMainHeader } from '@/ui/pages/Layout'
import { LeftBackButton } from '@/ui/pages/LeftBackButton'
import { MainHeader } from '@/ui/pages/MainHeader'

export interface WebViewContentProps {
  uri?: string
}

/** A page of the web that fills the screen; whatever isn't one stays empty. */
export function WebViewContent({ uri = '' }: WebViewContentProps) {
  return (
    <View style={fill}>
      <SpaceForMainHeader />
      <WebPage url={uri} style={fill} />
      <MainHeader leftIcon={<LeftBackButton />} />
    </View>
  )
}

const fill = { flex: 1 }
