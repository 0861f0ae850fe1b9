import type { ViaSelection } from '@/core/filters/historyFilters'
import { DepartmentFilter } from './DepartmentFilter'
import { NumberFilter } from './NumberFilter'
import type { ListReports } from './numberLists'

export interface ViaFilterProps extends ListReports {
  /** The choice to start from. */
  via: ViaSelection
  /** Gets each new choice at once. */
  setVia: (via: ViaSelection) => void
  /** Chooses a department in place of company numbers. */
  isInternal?: boolean
  /** The user goes back by the button of the header. */
  onLeave?: (isChanged: boolean) => void
}

/** Chooses which company numbers a filter covers, or which department. */
export const ViaFilter = ({ isInternal, ...props }: ViaFilterProps) =>
  isInternal ? <DepartmentFilter {...props} /> : <NumberFilter {...props} />
