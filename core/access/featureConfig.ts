import { store } from '@/core/store/store'

const getLogin = () => store.getState().login

/** Newer exchanges say so at sign-in; most of what is optional came with them. */
const isNewer = () => !!getLogin().vue

/** What the signed-in company's exchange can do. Read it where it is needed: the answers follow each sign-in. */
export const featureConfig = {
  get blacklist() {
    return isNewer()
  },
  get serviceQueue() {
    return isNewer()
  },
  get uploadAudio() {
    return isNewer()
  },
  get ivr() {
    return isNewer()
  },
  get grade() {
    return isNewer() && (getLogin().historyVersion ?? 0) >= 2
  },
  get note() {
    return isNewer() && !!getLogin().plg?.includes('history_notes')
  },
  get pushNotification() {
    return getLogin().role === 'a' && !!getLogin().srv?.includes('push')
  },
}
