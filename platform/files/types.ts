/** Puts a file into the device's downloads, beside whatever has the same name. Fails when it can't be fetched. */
export type SaveFile = (url: string, name: string) => Promise<void>

/** A file that the user has picked, taken or recorded. None of its content is in the app's memory. */
export interface LocalFile {
  /** Its address on this device, for pictures, players and uploads. */
  uri: string
  name: string
  /** What it holds, for instance "image/jpeg". */
  type: string
  /** In bytes. */
  size: number
}

/** Puts a file into a form that is sent. Its name travels percent-encoded, its content is read while it is sent. */
export type AppendFile = (form: FormData, field: string, file: LocalFile) => Promise<void>

/** Removes what the app itself keeps of the files that were saved or shared. */
export type ForgetFiles = () => void
