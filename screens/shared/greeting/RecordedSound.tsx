import { useUnsaved } from '@/core/form/unsaved'
import type { LocalFile } from '@/platform/files/types'
import { Player } from '@/ui/player/Player'
import { useSilence } from './useSilence'

/** A recording that nobody else has yet. */
export function RecordedSound({ file }: { file: LocalFile }) {
  useSilence(file.uri)
  useUnsaved()
  return <Player isHidePrevNext audio={{ id: 2, url: file.uri, title: file.name }} />
}
