import { Fragment } from 'react'
import type { StyleProp, TextStyle } from 'react-native'
import { Spacer } from '../pages/Layout'
import { P } from '../texts/Typography'

/** The paragraphs of a text, which "{br}" separates. */
export const processSpacer = (text = '', style?: StyleProp<TextStyle>) =>
  text.split('{br}').map((paragraph, index) => (
    <Fragment key={index}>
      {index > 0 && <Spacer />}
      <P style={[{ width: '100%' }, style]}>{paragraph}</P>
    </Fragment>
  ))
