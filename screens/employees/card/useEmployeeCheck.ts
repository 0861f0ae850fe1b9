import { useEntityCheck } from '@/core/loading/useEntityCheck'
import { getAccountProfile } from '@/core/requests/employees'
import { showEmployees } from '../employeeChanges'

/** Makes sure that an employee still exists. Whoever is gone leads back to the list of the others. */
export const useEmployeeCheck = () =>
  useEntityCheck({
    command: getAccountProfile,
    field: 'user',
    goneText: 'ACCOUNT_NOT_AVAILABLE',
    onGone: showEmployees,
  })
