import { getApps } from '@react-native-firebase/app'

/** An edition without its own google-services file has no project to report to. */
export const hasFirebase = () => getApps().length > 0
