import { PlayerControler } from './PlayerControler'
import { SwiperCard } from '@/ui/popups/SwiperCard'
import type { CallCardsProps, RecordedCall } from '@/ui/popups/swiperCardProps'

/** The cards of calls, above the player of their recordings. */
export const CallSwiperCard = <Call extends RecordedCall>({
  isCallRecordsEnabled,
  onShare,
  ...cards
}: CallCardsProps<Call>) => (
  <SwiperCard
    {...cards}
    foot={call => (
      <PlayerControler
        call={call}
        isCallRecordsEnabled={isCallRecordsEnabled}
        onShare={onShare && (() => onShare(call))}
      />
    )}
  />
)
