import type { ComponentType } from 'react'

interface GalleryGroup {
  title: string
  /** A component without props that draws its controls in all their states. Loaded when the group is opened. */
  load: () => Promise<{ default: ComponentType }>
}

/** One line a group; its file lies beside this one. */
export const galleryGroups: GalleryGroup[] = [
  { title: 'Headers', load: () => import('./HeadersGroup') },
  { title: 'Titles and texts', load: () => import('./TitlesGroup') },
  { title: 'Rows', load: () => import('./RowsGroup') },
  { title: 'Buttons', load: () => import('./ButtonsGroup') },
  { title: 'Switches, tabs, menus', load: () => import('./ChoicesGroup') },
  { title: 'Text inputs', load: () => import('./InputsGroup') },
  { title: 'Search field', load: () => import('./SearchGroup') },
  { title: 'Empty and error states', load: () => import('./StatesGroup') },
  { title: 'Loading placeholders', load: () => import('./LoadingGroup') },
  { title: 'Icons', load: () => import('./IconsGroup') },
  { title: 'Avatars and images', load: () => import('./ImagesGroup') },
  { title: 'List', load: () => import('./ListGroup') },
  { title: 'Searched lists', load: () => import('./SearchListGroup') },
  { title: 'Pages', load: () => import('./PagesGroup') },
  { title: 'Forms', load: () => import('./FormGroup') },
  { title: 'Popups', load: () => import('./PopupsGroup') },
  { title: 'Date picker', load: () => import('./DatePickerGroup') },
  { title: 'Card sheet', load: () => import('./CardsGroup') },
  { title: 'Time of day', load: () => import('./TimeGroup') },
  { title: 'Rows in an order', load: () => import('./DragGroup') },
  { title: 'Charts', load: () => import('./ChartsGroup') },
  { title: 'Shares of calls', load: () => import('./StatisticsGroup') },
  { title: 'Stories', load: () => import('./StoriesGroup') },
  { title: 'Photos and sounds', load: () => import('./DevicesGroup') },
]
