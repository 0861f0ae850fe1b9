/** The names by which a device reaches itself. */
export const LOOPBACK = ['localhost', '127.0.0.1', '[::1]']

/** Takes a host with or without a port. What runs here, for trying the app, may do without a certificate. */
export const isOnThisDevice = (host: string) => LOOPBACK.includes(host.replace(/:\d+$/, ''))
