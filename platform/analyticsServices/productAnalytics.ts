import * as Amplitude from '@amplitude/analytics-react-native'
import { quietly } from '../quietly'
import type { ProductAnalytics, UserPropertyChange } from './types'

let started: Promise<unknown> | undefined

const whenStarted = (work: () => unknown) => started && quietly(work)

type Value = Parameters<Amplitude.Identify['set']>[1]

function apply(identify: Amplitude.Identify, change: UserPropertyChange, name: string, value: Value) {
  if (change === 'add') identify.add(name, Number(value))
  else identify[change](name, value)
}

export const productAnalytics: ProductAnalytics = {
  start(key) {
    if (key) started = Amplitude.init(key).promise.catch(() => {})
  },
  event: (name, properties) => whenStarted(() => Amplitude.track(name, properties)),
  setUserId: id => whenStarted(() => Amplitude.setUserId(id)),
  changeUser(change, properties) {
    whenStarted(() => {
      const identify = new Amplitude.Identify()
      for (const [name, value] of Object.entries(properties)) apply(identify, change, name, value as Value)
      return Amplitude.identify(identify)
    })
  },
  async getSessionId() {
    await started
    return String(Amplitude.getSessionId() ?? '')
  },
}
