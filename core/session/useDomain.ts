import { useAppSelector } from '@/core/store/store'
import { splitAccount } from '@/core/utils/screens'

/** The part of the own login after "@": it names the company's exchange. */
export const useDomain = () => useAppSelector(state => splitAccount(state.auth.account ?? '').domain ?? '')
