import { useEffect } from 'react'
import { APP_CONFIG_URI } from '@/core/config/constants'
import { setAppConfigActions } from '@/core/store/actions'
import type { AppConfig } from '@/core/store/slices/sessionSettings'
import { useAppDispatch, useAppSelector } from '@/core/store/store'
import { network } from '@/platform/network'

/** Asks anew what the partner has switched on, at the start and after each sign-in, log-out and change of partner. */
export function useAppConfig() {
  const dispatch = useAppDispatch()
  const partner = useAppSelector(state => state.settings.partner)
  const savedAccount = useAppSelector(state => state.auth.account)
  const account = useAppSelector(state => state.login.account)

  useEffect(() => {
    void getAppConfig(partner).then(config => config && dispatch(setAppConfigActions(config)))
  }, [partner, savedAccount, account, dispatch])
}

async function getAppConfig(partner: string): Promise<AppConfig | undefined> {
  if (!APP_CONFIG_URI || (await network.check()).isConnected === false) return undefined

  const body = new FormData()
  body.append('partner', partner)
  try {
    const reply = await fetch(APP_CONFIG_URI, { method: 'POST', body })
    const config: unknown = await reply.json()
    return isRecord(config) ? config : undefined
  } catch {
    return undefined // what is known stays
  }
}

const isRecord = (value: unknown): value is AppConfig => !!value && typeof value === 'object' && !Array.isArray(value)
