export interface ShareOutcome {
  /** The user closed the share sheet without choosing anybody. Android doesn't tell. */
  isDismissed: boolean
  /** The chosen app, where the system tells it. */
  app?: string
}

export interface SharedFile {
  /** An http or https address, or a "data:" address that holds the file itself. */
  url: string
  name: string
  /** For instance "audio/mp3". */
  type: string
}

/** Opens the system's share sheet. Fails when nothing can be shared here. */
export type OpenShareSheet = () => Promise<ShareOutcome>

/** Fetches the file first, which may take a while and fail; answers with what opens the share sheet with it. */
export type PrepareFile = (file: SharedFile) => Promise<OpenShareSheet>
export type ShareText = (text: string) => Promise<ShareOutcome>
