/*
 * Builds extra fields for the answer to a sign-in: an alert, a notification or a bare link, chosen
 * by company or by login. The entries are functions of the host because pictures and links are put
 * together from it only on demand. The function at the end picks an entry by name, calls it and
 * merges the result with the company's own fields.
 */
import type { Company } from './company'

type Greeting = (host: string) => Record<string, unknown>

const pictureOf = (host: string, name: string) => `http://${host}/media/mobile/images/${name}.png`

/** What the exchange can say to somebody who signs in. */
export const greetings = {
  promotion: host => ({
    alert: {
      ttl: 'Второй номер — бесплатно',
      txt: 'До конца месяца подключите ещё один номер и не платите за него полгода.',
      img: pictureOf(host, 'promotion'),
    },
  }),
  card: host =>
    notify(1, {
      type: 'card',
      title: 'Записи разговоров хранятся дольше',
      text: 'Теперь любой разговор можно послушать в течение года.',
      image: pictureOf(host, 'recordings'),
      button: { text: 'Открыть историю', action: 'history' },
    }),
  popup: host =>
    notify(2, {
      type: 'popup',
      title: 'Плановые работы',
      text: 'В ночь на воскресенье статистика обновится с опозданием.',
      icon: 'warning',
      button: { text: 'Подробнее', link: `http://${host}/news` },
    }),
  slide: host =>
    notify(3, {
      type: 'slide',
      title: 'Вся компания на одном экране',
      text: 'Статистика показывает, кому дозваниваются, а кому нет.',
      image: { url: pictureOf(host, 'statistics'), isTopGradient: true, imageWidth: 780, imageHeight: 374 },
      button: { text: 'Посмотреть', action: 'statistics' },
    }),
  summary: host => ({ NYStatisticsUrl2022: `http://${host}/news?company=demo` }),
} satisfies Record<string, Greeting>

/**
 * `satisfies` checks the entries but keeps their exact keys, so a misspelt name fails to compile;
 * a Record annotation would widen this to string.
 */
export type GreetingName = keyof typeof greetings

/** The app remembers by the id what it has shown. */
const notify = (id: number, data: Record<string, unknown>) => ({ notifications: [{ id, data }] })

/** Everybody else signs in without ado. */
export const greetedLogins: Record<string, GreetingName> = {
  user4: 'promotion',
  user5: 'card',
  user6: 'popup',
  user7: 'slide',
  user8: 'summary',
}

/**
 * The company's greeting goes before the login's; with neither, nothing is added. `signIn` is
 * spread last, so its fields replace greeting fields of the same name.
 */
export function greet({ greeting, signIn }: Company, login: string, host: string): Record<string, unknown> {
  const name = greeting ?? greetedLogins[login]
  return { ...(name && greetings[name](host)), ...signIn }
}
