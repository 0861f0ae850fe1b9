import { useEffect, useRef } from 'react'
import { isIos } from '@/platform/look'
import { logPress } from './logPress'

const DELAY_MS = isIos ? 0 : 250
const DOUBLE_TAP_MS = 500

/**
 * Runs a button's action a moment after the tap, once for a double tap.
 * A button that is switched off in between, or comes to another step, drops the call that waits.
 */
export function useButtonPress(onPress: () => void, component: string, isOff: boolean, step?: number) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  useEffect(() => {
    clearTimeout(timer.current)
    timer.current = undefined
  }, [isOff, step])

  function call() {
    timer.current = setTimeout(() => (timer.current = undefined), DOUBLE_TAP_MS)
    onPress()
  }

  return () => {
    logPress(`${component}:onPress`)
    if (timer.current === undefined) timer.current = setTimeout(call, DELAY_MS)
  }
}
