import { useLayoutEffect, useRef, type KeyboardEvent } from 'react'
import type { UseDialog, UseMenuKeys, UseSpokenNotice } from './types'

const focusable: object = { tabIndex: -1, style: { outlineStyle: 'none' } }

export const useDialog: UseDialog = name => {
  const view = useRef(null)

  // Readers say the name of a dialog when the focus comes into it.
  useLayoutEffect(() => {
    const dialog: unknown = view.current
    if (dialog instanceof HTMLElement && !dialog.contains(document.activeElement)) dialog.focus({ preventScroll: true })
  }, [])

  return { ref: view, role: 'dialog', 'aria-modal': true, 'aria-label': name, ...focusable }
}

export const useSpokenNotice: UseSpokenNotice = text => (text ? { role: 'alert' } : {})

const steps: Partial<Record<string, 1 | -1>> = { ArrowDown: 1, ArrowUp: -1 }

const findEntries = (menu: unknown) =>
  menu instanceof Element ? [...menu.querySelectorAll<HTMLElement>('[role=radio], button')] : []

export const useMenuKeys: UseMenuKeys = () => {
  const view = useRef(null)

  useLayoutEffect(() => {
    const entries = findEntries(view.current)
    const chosen = entries.find(entry => entry.ariaChecked === 'true') ?? entries[0]
    chosen?.focus({ preventScroll: true }) // the menu may still be on its way into the screen
  }, [])

  function onKeyDown(event: KeyboardEvent) {
    const step = steps[event.key]
    if (!step) return
    event.preventDefault() // or the menu scrolls
    const entries = findEntries(view.current)
    const place = entries.findIndex(entry => entry === document.activeElement)
    entries.at((place + step) % entries.length)?.focus()
  }
  return { ref: view, onKeyDown } as object
}
