import { useAppSelector } from '@/core/store/store'
import { splitAccount } from '@/core/utils/screens'

/** The own login without the domain: it names the user among the employees. */
export const useOwnLogin = () => useAppSelector(state => splitAccount(state.auth.account ?? '').user)
