import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { formatNoWrap } from '@/core/utils/patterns'
import { useStyles, useTheme } from '@/theme/useTheme'
import { createSingleClick } from '@/ui/buttons/useSingleClick'
import { RowFrame, type RowProps } from '@/ui/rows/RowFrame'
import { makeRowStyles } from '@/ui/rows/rowStyles'

interface SumRowProps extends Pick<RowProps, 'analyticsEvent' | 'disableBottomLine' | 'testID'> {
  name: string
  small?: string
  sum?: string
  /** Follows the sum at once; a blank before it is part of it. */
  currency?: string
  note?: string
  isBold?: boolean
  isFailed?: boolean
}

const { singleClick } = createSingleClick()

/** A row with a sum. Whatever the language and the size of the texts, the sum is never cut: it goes below the name. */
export function SumRow({ name, small, sum, currency = '', note, isBold, isFailed, ...row }: SumRowProps) {
  const styles = useStyles(makeRowStyles)
  const { colors } = useTheme()
  const look = [styles.text, isBold && styles.bold, isFailed && { color: colors.ERROR }]
  const label = [name, sum && sum + currency, small, note].filter(Boolean).join(', ')

  return (
    <RowFrame {...row} singleClick={singleClick} accessibilityLabel={label}>
      <View style={fixed.line}>
        <Text style={[look, fixed.name]}>{name}</Text>
        {!!sum && (
          <View style={fixed.sum}>
            <Part style={look}>{formatNoWrap(sum)}</Part>
            <Part style={look}>{formatNoWrap(currency)}</Part>
          </View>
        )}
      </View>
      {!!small && <Text style={[styles.smallText, isFailed && { color: colors.ERROR }]}>{small}</Text>}
      {!!note && <Text style={[styles.smallText, fixed.note, { color: colors.TEXT }]}>{note}</Text>}
    </RowFrame>
  )
}

const Part = ({ style, children }: { style: object; children: ReactNode }) => (
  <Text style={[style, fixed.part]}>{children}</Text>
)

const fixed = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  name: { flexGrow: 1, flexShrink: 1, flexBasis: 120, maxWidth: '100%' },
  sum: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginLeft: 'auto', maxWidth: '100%' },
  part: { flexGrow: 0, flexShrink: 0, marginLeft: 0, textAlign: 'right' },
  note: { marginTop: 1, textAlign: 'right' },
})
