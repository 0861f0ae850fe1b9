import { useEffect, useEffectEvent } from 'react'
import { AccessibilityInfo } from 'react-native'
import type { UseDialog, UseMenuKeys, UseSpokenNotice } from './types'

function useAnnouncement(text: string) {
  const announce = useEffectEvent(() => text && AccessibilityInfo.announceForAccessibility(text))
  useEffect(() => void announce(), [])
}

export const useDialog: UseDialog = (name, onEscape) => {
  useAnnouncement(name)
  return { 'aria-modal': true, onAccessibilityEscape: onEscape }
}

export const useSpokenNotice: UseSpokenNotice = text => {
  useAnnouncement(text)
  return {}
}

export const useMenuKeys: UseMenuKeys = () => ({})
