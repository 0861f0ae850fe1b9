export interface PushMessage {
  title?: string
  body?: string
  data: Record<string, unknown>
}

export interface NoticeChannel {
  id: string
  name: string
  description: string
}

/** Ends a subscription. */
type Stop = () => void

export interface Push {
  /** Makes ready to show notices. Android shows them through a channel that the user can adjust. */
  prepare(channel: NoticeChannel): void
  /** The address of this installation for push messages; absent in an edition without its own push project. */
  getToken(): Promise<string | undefined>
  onTokenChange(listener: (token: string) => void): Stop
  /** A message has come while the app is in front, where the system doesn't show it. */
  onMessage(listener: (message: PushMessage) => void): Stop
  /** The user has opened a message; also the one that has started the app. */
  onOpened(listener: (message: PushMessage) => void): Stop
  showNotice(notice: { title?: string; body?: string; channelId: string }): void
}
