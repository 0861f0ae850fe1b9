/** Puts a file into the device's downloads, beside whatever has the same name. Fails when it can't be fetched. */
export type SaveFile = (url: string, name: string) => Promise<void>
