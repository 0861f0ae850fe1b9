import { useDeferredValue, type ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles, useTheme } from '@/theme/useTheme'
import { Search } from '../fields/Search'
import { GradientComponent, type RowKind } from '../surfaces/GradientComponent'
import { HorisontalLine } from '../surfaces/HorisontalLine'

/**
 * Says to a screen reader what the grey shapes say to the eye. The rest of the screen doesn't wait for them: they come a
 * moment later, unless the answer is there by then.
 */
export function Skeleton({ children }: { children: ReactNode }) {
  const texts = useTexts()
  // The first render gets false, and React then renders again with true at low priority. The
  // labelled view is there from the start; if the answer comes before the second render, the
  // shapes are not drawn at all.
  const isDrawn = useDeferredValue(true, false)
  return (
    <View accessible role="progressbar" aria-label={texts.WAIT}>
      {isDrawn && children}
    </View>
  )
}

interface SectionListLoadingProps {
  placeholder?: string
  /**
   * Leaves out the title's shape, and `littleTitle` then has no effect.
   */
  withoutSectionHeader?: boolean
  littleTitle?: boolean
  /**
   * The kind of the rows; the title's shape stays 'oneLine'.
   */
  type?: RowKind
  /** Of the section's title only. */
  disableHorisontalLine?: boolean
}

/** A list with a search bar over it. */
export function SectionListLoading({
  placeholder,
  withoutSectionHeader,
  littleTitle,
  type = 'twoLineBigAvatar',
  disableHorisontalLine,
}: SectionListLoadingProps) {
  const styles = useStyles(makeStyles)
  // `as const` keeps 'oneLine' a literal type, so that the spread fits the `type` prop. The
  // caller's choice about the line travels with the title alone; of the rows below, the last goes
  // without one in any case.
  const title = { type: 'oneLine', disableHorisontalLine } as const

  // The search bar stands outside `Skeleton`: it is drawn in the first render, not a moment later,
  // and keeps its own place for a screen reader. It can't be typed in yet. A little title borrows
  // the shape of a row.
  return (
    <View>
      <View style={styles.search}>
        <Search placeholder={placeholder} editable={false} marginBottom={0} />
      </View>
      <HorisontalLine leftRightMargin marginTop={20} />
      <Skeleton>
        {!withoutSectionHeader && <GradientComponent name={littleTitle ? 'rows' : 'titles'} {...title} />}
        <GradientComponent name="rows" type={type} bigRow />
        <GradientComponent name="rows" type={type} bigRow />
        <GradientComponent name="rows" type={type} bigRow disableHorisontalLine />
      </Skeleton>
    </View>
  )
}

/** The card of an employee. */
export function ProfileCardLoading() {
  // The theme is read here as well as through the styles, because the line takes its margin as a
  // prop.
  const { constants } = useTheme()
  const styles = useStyles(makeStyles)
  return (
    <Skeleton>
      <View style={styles.avatar}>
        <GradientComponent name="avatar" />
      </View>
      <GradientComponent name="titles" type="twoLineCenter" disableHorisontalLine />
      <HorisontalLine leftRightMargin color="MIST5" marginTop={constants.contentPadding} />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
      <GradientComponent name="rows" type="twoLineAvatar" bigRow />
    </Skeleton>
  )
}

/** The cards of the departments. */
export function LoadingGroups() {
  const styles = useStyles(makeStyles)
  // The container spaces the cards, so another one can be added without a margin of its own.
  return (
    <Skeleton>
      <View style={styles.cards}>
        <GradientComponent name="departament" />
        <GradientComponent name="departament" />
        <GradientComponent name="departament" />
      </View>
    </Skeleton>
  )
}

/** A title and two rows. */
export function SimpleListLoading() {
  return (
    <Skeleton>
      <GradientComponent name="titles" type="oneLine" />
      <GradientComponent name="rows" type="oneLine" />
      <GradientComponent name="rows" type="oneLine" />
    </Skeleton>
  )
}

/**
 * `gap` acts only between the cards; the room above the first comes from `marginTop`, which has
 * the same size.
 */
const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    search: { marginTop: constants.contentPadding, paddingHorizontal: constants.containerPadding },
    avatar: { marginTop: constants.contentPadding, marginBottom: 27 },
    cards: { marginTop: constants.contentPadding, gap: constants.contentPadding },
  })
