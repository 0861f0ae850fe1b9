import { useLayoutEffect, useRef } from 'react'
import type { UseDialog, UseSpokenNotice } from './types'

const focusable: object = { tabIndex: -1, style: { outlineStyle: 'none' } }

export const useDialog: UseDialog = name => {
  const view = useRef(null)

  // Readers say the name of a dialog when the focus comes into it.
  useLayoutEffect(() => {
    const dialog: unknown = view.current
    if (dialog instanceof HTMLElement) dialog.focus({ preventScroll: true })
  }, [])

  return { ref: view, role: 'dialog', 'aria-modal': true, 'aria-label': name, ...focusable }
}

export const useSpokenNotice: UseSpokenNotice = () => ({ role: 'alert' })
