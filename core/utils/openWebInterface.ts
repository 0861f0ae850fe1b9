import { openLink } from '@/platform/links'

/** Opens a page outside the app, if the address is one of those that may be opened. */
export const openWebInterface = (url: string | undefined) => void (url && openLink(url))
