import type { TelnumInfo, TelnumRoute } from '@/core/requests/numbers'
import { replaceSpacesWithOne } from '@/core/utils/patterns'
import { isIos } from '@/platform/look'
import { useTexts } from '@/texts/useTexts'
import { UniversalRow } from '@/ui/rows/UniversalRow'
import { HorisontalLine } from '@/ui/surfaces/HorisontalLine'
import { CommonTitle } from '@/ui/texts/CommonTitle'
import { IncomingCall, NextStep } from './editor/IncomingCall'
import { getIconByType, getSmartTypeName, getStandartOrCustomGreetingName, getTargetName } from './routing/routeNames'

interface RouteDiagramProps {
  title: string
  route: TelnumInfo | TelnumRoute
  /** It is the route outside working time. */
  other?: boolean
  /** Reports a tap on one of the steps. */
  onPress: (place: 'client' | 'greeting' | 'target') => void
  testID: string
}

/** The way of a call, from the caller to whoever answers. */
export function RouteDiagram({ title, route, other, onPress, testID }: RouteDiagramProps) {
  const texts = useTexts()
  const { type, target, greeting } = route
  const greetsItself = type === 'hangup' || type === 'ivr'

  return (
    <>
      <CommonTitle>{title}</CommonTitle>
      {isIos && <HorisontalLine leftRightMargin />}
      <IncomingCall onPress={() => onPress('client')} />
      {greeting && !greetsItself && (
        <>
          <UniversalRow
            testID={`${testID}_greeting`}
            leftIcon={{ name: 'voicemail' }}
            leftText={texts.HELLO}
            leftSmallText={getStandartOrCustomGreetingName(route)}
            analyticsEvent={() => onPress('greeting')}
            withoutTouchEffect
            disableBottomLine
          />
          <NextStep />
        </>
      )}
      <UniversalRow
        testID={`${testID}_target`}
        leftIcon={{ name: getIconByType({ type: type === 'ivr' ? target : type, other }) }}
        leftText={replaceSpacesWithOne(getTargetName({ item: route, other }))}
        leftSmallText={greetsItself ? getStandartOrCustomGreetingName(route) : getSmartTypeName({ item: route, other })}
        analyticsEvent={() => onPress('target')}
        withoutTouchEffect
        disableBottomLine
      />
      <HorisontalLine large />
    </>
  )
}
