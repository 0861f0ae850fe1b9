const UNSAFE = /[\\/:*?"<>|\p{Cc}]/gu
const LONGEST = 100

/** A name that every file system takes and that leads to no other folder. */
export function safeFileName(name: string): string {
  const safe = name.replace(UNSAFE, '_').replace(/^\.+/, '').slice(-LONGEST)
  return safe || 'file'
}

/** The first free one of "call.mp3", "call (1).mp3", "call (2).mp3" … */
export function freeFileName(name: string, isTaken: (name: string) => boolean): string {
  const [, stem = name, extension = ''] = /^(.+?)(\.[^.]*)?$/.exec(name) ?? []
  let free = name
  for (let count = 1; isTaken(free); count++) free = `${stem} (${count})${extension}`
  return free
}
