import type { CompanyTelnum } from '@/core/requests/history'
import { readablePhone } from '@/core/utils/phones'
import { checkButtonIcon } from '@/theme/markIcons'
import { useTheme } from '@/theme/useTheme'
import { UniversalRowPhone } from '@/ui/rows/UniversalRowPhone'

interface NumberRowProps {
  number: CompanyTelnum
  isChosen: boolean
  searchValue?: string
  disableBottomLine?: boolean
  onPress: () => void
}

/** A company number that can be ticked. Several are ticked in quick succession, so every tap counts. */
export function NumberRow({ number, isChosen, searchValue, disableBottomLine, onPress }: NumberRowProps) {
  const theme = useTheme()
  const { name, tnn, formattedName = readablePhone(name) } = number
  return (
    <UniversalRowPhone
      leftText={tnn || formattedName}
      leftSmallText={tnn ? formattedName : undefined}
      searchValue={searchValue}
      isPhone
      smallSearch
      checked={isChosen}
      rightIcon={checkButtonIcon(isChosen, theme) ?? undefined}
      disableBottomLine={disableBottomLine}
      allowDoubleClick
      testID={`number_${name}`}
      onPress={onPress}
    />
  )
}

/** While something is searched the found words may wrap: then only the row itself knows how high it is. */
export const numberRowHeight = ({ tnn }: CompanyTelnum, search: string) => (search ? undefined : tnn ? 76 : 60)
