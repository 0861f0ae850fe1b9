import { splitAccount } from '@/core/exchange/accountAddress'
import { useAppSelector } from './store'

/** The own login without the domain: it names the user among the employees. */
export const useOwnLogin = () => useAppSelector(state => splitAccount(state.auth.account ?? '').user)
