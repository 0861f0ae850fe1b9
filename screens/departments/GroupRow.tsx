import { View } from 'react-native'
import type { GroupSummary } from '@/core/requests/departments'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { useTexts } from '@/texts/useTexts'
import { useTheme } from '@/theme/useTheme'
import { BigRow } from '@/ui/rows/BigRow'
import { countMembers, getOrders } from './departmentWords'

interface GroupRowProps {
  group: GroupSummary
  search: string
  onPress: () => void
}

/** A department as a card: how many work there, and how calls reach them. */
export function GroupRow({ group: { id, n, m = 0, cm = 0, co }, search, onPress }: GroupRowProps) {
  const texts = useTexts()
  const { constants } = useTheme()
  const isSilent = co === 'NOBODY' || m === 0 || cm === 0
  const order = !isSilent && co && getOrders()[co]

  return (
    <View style={{ paddingHorizontal: constants.containerPadding, ...gap }}>
      <BigRow
        testID={`group_${id}`}
        leftText={replaceSpacesWithOne(n)}
        searchValue={search}
        leftSmallText={m ? countMembers(m) : texts.GROUP_NO_MEMBER}
        extra={{ text: order ? `${texts.GROUPS_ORDER} ${order}` : texts.GROUPS_ORDER_NOBODY, isError: isSilent }}
        rightIcon={{ name: 'angle_right', color: 'MIST15' }}
        nextSceneKey="groupItem"
        onPress={onPress}
      />
    </View>
  )
}

/** Between two cards: most of it below, where their shadows fall. */
const gap = { paddingTop: 5, paddingBottom: 15 }
