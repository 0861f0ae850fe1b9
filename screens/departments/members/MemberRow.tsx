import type { ReactElement } from 'react'
import { StyleSheet, View } from 'react-native'
import { userRoleName } from '@/core/access/roles'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import type { Theme } from '@/theme/types'
import { useStyles } from '@/theme/useTheme'
import { TouchableIcon } from '@/ui/icons/TouchableIcon'
import { GrayRectangle } from '@/ui/surfaces/GrayRectangle'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { FieldName, P } from '@/ui/texts/Typography'
import type { GroupMember } from './splitMembers'

interface MemberRowProps {
  member: GroupMember
  icon: 'minus' | 'plus'
  onMove: () => void
  /** For those who can be put into another order. */
  handle?: ReactElement
  isLast: boolean
}

/** A member of a department, with a button to the other of the two lists. */
export function MemberRow({ member: { id, n, j, userRole }, icon, onMove, handle, isLast }: MemberRowProps) {
  const texts = useTexts()
  const styles = useStyles(makeStyles)
  const name = replaceSpacesWithOne(n)
  const role = userRoleName(userRole)
  return (
    <>
      <View testID={`member_${id}`} style={styles.row}>
        <TouchableIcon
          name={icon}
          size={30}
          color={icon === 'minus' ? 'REMOVE' : 'ADD'}
          accessibilityLabel={`${name}: ${texts.GROUP_ANSWER}`}
          isOn={icon === 'minus'}
          testID={`move_${id}`}
          onPress={onMove}
        />
        <View style={styles.texts}>
          <P numberOfLines={2}>{name}</P>
          {j ? <FieldName numberOfLines={2}>{replaceSpacesWithOne(j)}</FieldName> : null}
          {role !== '' && <GrayRectangle>{role}</GrayRectangle>}
        </View>
        {handle}
      </View>
      {!isLast && <HorisontalLine leftRightMargin />}
    </>
  )
}

const makeStyles = ({ constants }: Theme) =>
  StyleSheet.create({
    row: {
      minHeight: 75, // and the line
      flexDirection: 'row',
      alignItems: 'center',
      gap: 10,
      paddingVertical: 10,
      paddingHorizontal: constants.containerPadding,
    },
    texts: { flex: 1, alignItems: 'flex-start' },
  })
