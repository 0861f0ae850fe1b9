import { SceneRouter, type SceneProps } from '@/core/router'
import { UniversalRow } from '../rows/UniversalRow'
import { Examples } from './Example'

type Cards = NonNullable<SceneProps['storyCard']['cards']>

const share = { slide: 1, text: { title: 'A year of calls' } }

const cards: Cards = [
  [{ title: 'A year of calls' }, { text: 'This is how your company has talked.' }, { share }],
  [
    { title: 'Every day' },
    { textWithBlock: '12,480 calls came in.', first: true },
    { textWithBlock: '9,310 went out.' },
    { textWithBlock: '96 of 100 were answered.', last: true },
    { share: { ...share, slide: 2 } },
  ],
  [{ bigText: 'Your longest talk took 2 hours.' }, { boldText: 'Thank you for this year!' }],
]

const open = (props: SceneProps['storyCard']) => SceneRouter.open('storyCard', { cards, ...props })

/** The company's year: nobody has its cards yet, so these are made up. */
export default function StoriesGroup() {
  return (
    <Examples>
      <UniversalRow testID="story-year" leftText="One card after the other" onPress={() => open({})} />
      <UniversalRow testID="story-vertical" leftText="From the foot up" onPress={() => open({ isVertical: true })} />
    </Examples>
  )
}
