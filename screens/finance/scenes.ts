import type { SceneRows } from '@/core/router/sceneRow'
import { isHarvik } from '@/core/config/partner'
import type { TariffProps } from './Tariff'

interface FinanceScenes {
  tariff: TariffProps
  operationsHistory: object
}

declare module '@/core/router' {
  interface SceneProps extends FinanceScenes {}
}

export const financeScenes: SceneRows<FinanceScenes> = {
  tariff: {
    screen: () =>
      isHarvik()
        ? import('./HarvikTariff').then(file => file.HarvikTariff)
        : import('./Tariff').then(file => file.Tariff),
    differsByPartner: true,
    stack: 'financeTab',
    showsTabBar: true,
  },
  operationsHistory: {
    screen: () => import('./OperationsHistory').then(file => file.OperationsHistory),
    stack: 'financeTab',
    resetTo: 'tariff',
  },
}
