import type { ReactNode, Ref, RefObject } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import type { PopupEvents } from '../rows/choices'
import { useScreenSize } from '../useScreenSize'
import { BasicLightBox, type LightBoxHandle } from './LightBox'
import { ModalButton, ModalContent } from './ModalPanel'

interface PopupSheetProps extends PopupEvents {
  ref: RefObject<LightBoxHandle | null>
  name: string
  panel: { backgroundColor: string; borderRadius: number }
  speed?: number
  scroller?: Ref<ScrollView>
  onCancel?: () => void
  children: ReactNode
}

/** Rows to choose from: in the iOS look a card with a cancel button below, else a sheet from edge to edge. */
export function PopupSheet({ panel, speed, scroller, children, ...box }: PopupSheetProps) {
  const texts = useTexts()
  const { PopupLeftIcon } = useTheme()
  const { width, bottomInset } = useScreenSize()
  const cancel = () => void box.ref.current?.cancel()
  const rows = (
    <ScrollView ref={scroller} style={styles.rows}>
      {children}
    </ScrollView>
  )

  if (isIos) {
    return (
      <BasicLightBox {...box} backgroundClick={cancel}>
        <ModalContent>
          <View style={[styles.card, panel]}>{rows}</View>
          <ModalButton
            text={texts.CANCEL}
            onPress={cancel}
            shadow={PopupLeftIcon.shadow}
            testID="popup_cancel"
            separate
            boldText
          />
        </ModalContent>
      </BasicLightBox>
    )
  }
  const place = { width, paddingBottom: bottomInset, backgroundColor: panel.backgroundColor }
  return (
    <BasicLightBox {...box} bottom={0} speed={speed} backgroundClick={cancel}>
      <View style={[styles.sheet, place]}>{rows}</View>
    </BasicLightBox>
  )
}

const styles = StyleSheet.create({
  card: { flexShrink: 1, overflow: 'hidden' },
  sheet: { flexShrink: 1 },
  rows: { flexGrow: 0 },
})
