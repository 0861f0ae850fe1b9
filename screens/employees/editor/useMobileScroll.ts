import { useRef } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useTheme } from '@/theme/useTheme'
import type { KeyboardScrollHandle } from '@/ui/pages/KeyboardScrollWrapper'

/** What has just appeared further down has taken its place by then. */
const SETTLE_MS = 100

/** Brings the user to the field of the mobile when forwarding begins to need it. */
export function useMobileScroll() {
  const { constants } = useTheme()
  const formRef = useRef<KeyboardScrollHandle>(null)
  const place = useRef(0)

  return {
    formRef,
    noteMobile: ({ nativeEvent }: LayoutChangeEvent) => void (place.current = nativeEvent.layout.y),
    scrollToMobile: () =>
      void setTimeout(() => formRef.current?.scrollToPosition(0, place.current - constants.navigatorHeight), SETTLE_MS),
  }
}
