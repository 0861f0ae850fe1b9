import { appVersion } from '@/platform/device'
import { storage } from '@/platform/storage'

/** Counts the sign-ins since the app was last updated. */
export async function countLaunch() {
  await storage.remember('LAUNCH_COUNT', String(Number(await storage.get('LAUNCH_COUNT')) + 1))
}

/** The user knows this version from now on. The settings go on showing the news since the one before. */
export async function keepVersion(previous: string | null) {
  if (previous) await storage.remember('OLDVERSION', previous)
  await storage.remember('VERSION', appVersion)
}
