import dayjs from 'dayjs'
import { Animated } from 'react-native'
import { TouchableIcon } from '../icons/TouchableIcon'
import { SectionHeader } from '../lists/SectionHeader'
import { StuckContext } from '../lists/StuckTitle'
import { ShadowedContainer, ViewCard } from '../pages/Layout'
import { Indicator } from '../surfaces/Indicator'
import { CommonTitle } from '../texts/CommonTitle'
import { PopupTitle } from '../texts/PopupTitle'
import { FieldName, H1, InfoLabel, P, PCenter, StyledInfo, TextBold } from '../texts/Typography'
import { UniversalH2 } from '../texts/UniversalH2'
import { ValidationError, ValidationView } from '../texts/ValidationError'
import { Example, Examples } from './Example'

const scrolled = new Animated.Value(100)

export default function TitlesGroup() {
  return (
    <Examples>
      <Example wide title="Titles of a block">
        <CommonTitle>Working hours</CommonTitle>
        <CommonTitle smallText="Calls go to the department" icon={{ name: 'angle_right' }} onPress={() => {}}>
          Off hours, weekends and public holidays
        </CommonTitle>
      </Example>
      <Example wide title="Title of a card">
        <PopupTitle
          leftIcon={{ name: 'call_type_incoming', color: 'INCOMING' }}
          bottomContent={<P>Under the title</P>}
          rightIcon={<TouchableIcon name="more" size={30} accessibilityLabel="More" />}
        >
          Incoming call from a number that nobody knows
        </PopupTitle>
      </Example>
      <Example wide title="Titles of days, the last one over moving rows">
        <SectionHeader sectionTitle={dayjs()} tzo={dayjs().utcOffset() * -1} />
        <SectionHeader sectionTitle={dayjs().subtract(1, 'day')} tzo={dayjs().utcOffset() * -1} isRightPosition />
        <StuckContext value={scrolled}>
          <SectionHeader onlyTitle="departments" disableBottomLine onPress={() => {}} />
        </StuckContext>
      </Example>
      <Example title="Texts">
        <H1>Heading</H1>
        <UniversalH2 customStyles={{ marginTop: 10 }}>Heading in a form</UniversalH2>
        <P>Paragraph</P>
        <P bold color="ERROR">
          Bold, in a colour of the palette
        </P>
        <PCenter>Centred</PCenter>
        <TextBold>Bold</TextBold>
        <FieldName>Name of a field</FieldName>
        <StyledInfo>Help under a field</StyledInfo>
        <InfoLabel>Small print</InfoLabel>
      </Example>
      <Example title="Error under a field, counters">
        <ValidationView>
          <ValidationError>Enter a number of eleven digits</ValidationError>
        </ValidationView>
        <Indicator num={7} />
        <Indicator num={128} isBig />
      </Example>
      <Example wide title="Cards">
        <ViewCard leftRightMargin>
          <P>Grey</P>
        </ViewCard>
        <ShadowedContainer marginTop={10}>
          <P top={16} bottom={16} left={16}>
            Raised
          </P>
        </ShadowedContainer>
      </Example>
    </Examples>
  )
}
