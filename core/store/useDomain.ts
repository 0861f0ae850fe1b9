import { splitAccount } from '@/core/exchange/accountAddress'
import { useAppSelector } from './store'

/** The part of the own login after "@": it names the company's exchange. */
export const useDomain = () => useAppSelector(state => splitAccount(state.auth.account ?? '').domain ?? '')
