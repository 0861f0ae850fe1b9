import { either, flag, number, record, text, word, type Of } from '@/core/exchange/kinds'

const slideImage = record(
  {},
  { url: text, isTopGradient: flag, isDoubleGradient: flag, imageWidth: number, imageHeight: number },
)

const data = record(
  {},
  {
    /** Newer exchanges may know other forms. */
    type: word<'card' | 'popup' | 'slide'>(),
    title: text,
    text,
    /** Of a card its address; of a slide also its proportions, and where it fades. */
    image: either(text, slideImage),
    icon: text,
    /** Leads to a page of the web, or to a scene. */
    button: record({}, { text, link: text, action: text }),
  },
)

/** What the exchange tells its users once on each device. */
export const notification = record({ id: text, data }, {})
export type ServerNotification = Of<typeof notification>
