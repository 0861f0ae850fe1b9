/** The pictures of the news, by their number in the order of their appearance. */
export type NewsPicture =
  | 'card1'
  | 'card2'
  | 'card3'
  | 'card4'
  | 'card5'
  | 'card6'
  | 'card7'
  | 'card8'
  | 'card9'
  | 'card10'
  | 'card11'
  | 'card12'
  | 'card13'
  | 'card14'
  | 'card15'
  | 'card16'

/** One new thing that the app can do. */
export interface NewsCard {
  picture: NewsPicture
  title: string
  text: string
  titleButton: string
  /** Leads to it. `isSimple` says that the news are shown as a list. */
  methodButton: (isSimple?: boolean) => void
  /** Reports that the user has come to the card of a story. */
  onOpen?: () => void
}

/** What came with one version, "2.12" for instance. */
export interface NewsCardGroup {
  version: string
  cards: NewsCard[]
}
