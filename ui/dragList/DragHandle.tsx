import { View, type ViewProps } from 'react-native'
import { isAndroid } from '@/platform/look'
import { adjust } from '@/platform/press'
import { IconBLK } from '../icons/IconBLK'

interface DragHandleProps {
  /** The row's name, for those who hear it. */
  name: string
  /** Counted from 0. */
  place: number
  count: number
  gesture: ViewProps
  /** The row shall go on, or back, by one place. */
  onStep: (step: 1 | -1) => void
}

/** Takes hold of its row; for keys and screen readers it is a slider over the places of the list. */
export const DragHandle = ({ name, place, count, gesture, onStep }: DragHandleProps) => (
  <View
    accessible
    tabIndex={0}
    role="slider"
    aria-label={name}
    aria-valuemin={1}
    aria-valuemax={count}
    aria-valuenow={place + 1}
    testID="drag-handle"
    {...gesture}
    {...adjust(onStep, 'vertical')}
  >
    <IconBLK name={isAndroid ? 'arrange_android' : 'arrange'} size={30} color="MIST15" />
  </View>
)
