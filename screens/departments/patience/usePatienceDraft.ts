import { useState } from 'react'
import { TrackPlayerManager } from '@/core/playback/trackPlayerManager'
import type { GroupAdvancedOptions } from '@/core/requests/departments'
import { useHandBack } from '@/core/router/scene'
import { backendTexts } from '@/texts/backendTexts'
import type { GreetingProps, GreetingSelection } from '../../shared/greeting/types'

export interface PatienceProps {
  adv: GroupAdvancedOptions
  /** Gets the options as they stand when the user leaves. */
  saveAdvanced: (adv: GroupAdvancedOptions) => void
  /** The company has a manager of its own. */
  isManager?: boolean
}

/** Callers who are offered a callback hear another message than those who only wait. */
type Kind = 'waiting' | 'callback'

const kindOf = ({ cb }: GroupAdvancedOptions): Kind => (cb ? 'callback' : 'waiting')

/**
 * The options for callers who wait long, while they are edited. What the user leaves alone goes back as it came, above
 * all the message of the other kind. With `isShared` a kind without a message takes over that of the kind which the
 * user comes from.
 */
export function usePatienceDraft({ adv, saveAdvanced }: PatienceProps, isShared: boolean) {
  const [options, setOptions] = useState(adv)
  const [chosen, setChosen] = useState<Partial<Record<Kind, GreetingSelection>>>({})
  const kind = kindOf(options)
  const first = kindOf(adv)

  function messageOf(wanted: Kind): GreetingSelection {
    const stored = readMessage(adv, wanted)
    const isOwn = !isShared || stored.isCustomGreeting || wanted === first
    return chosen[wanted] ?? (isOwn ? stored : messageOf(first))
  }
  const message = messageOf(kind)

  useHandBack(() => {
    const changed = { ...chosen, ...(isShared && kind !== first && { [kind]: message }) }
    saveAdvanced({
      ...options,
      ...(changed.waiting && writeMessage('waiting', changed.waiting)),
      ...(changed.callback && writeMessage('callback', changed.callback)),
    })
  })

  const greeting = {
    defaultGreeting: {
      text: (kind === 'callback' ? backendTexts.GROUP_ADV_CALLBACK_VM : backendTexts.GROUP_ADV_INFO_VM) ?? '',
      urlName: kind === 'callback' ? 'queue_callback.wav' : 'queue_stay_here.wav',
    },
    customGreeting: message.greeting,
    isCustomSelected: message.isCustomGreeting,
    onGreetingChange: (selection: GreetingSelection) => setChosen(now => ({ ...now, [kind]: selection })),
  } satisfies GreetingProps

  function change(next: Pick<GroupAdvancedOptions, 'st' | 'queue' | 'cb'>) {
    TrackPlayerManager.clear()
    setOptions(now => ({ ...now, ...next }))
  }
  return { isOn: !!options.st, hasQueue: !!options.queue, hasCallback: !!options.cb, change, kind, greeting }
}

function readMessage({ media, median, cbmedia, cbmedian }: GroupAdvancedOptions, kind: Kind): GreetingSelection {
  const [storageFileName, fileName] = kind === 'callback' ? [cbmedia, cbmedian] : [media, median]
  return { isCustomGreeting: !!storageFileName, greeting: { storageFileName, fileName } }
}

function writeMessage(kind: Kind, { isCustomGreeting, greeting }: GreetingSelection): GroupAdvancedOptions {
  const { storageFileName = null, fileName = null } = isCustomGreeting ? greeting : {}
  return kind === 'callback'
    ? { cbmedia: storageFileName, cbmedian: fileName }
    : { media: storageFileName, median: fileName }
}
