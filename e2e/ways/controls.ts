import { openGallery } from '../openGallery'
import type { Ways } from './way'

const groups = [
  'Headers',
  'Titles and texts',
  'Rows',
  'Buttons',
  'Switches, tabs, menus',
  'Text inputs',
  'Search field',
  'Empty and error states',
  'Loading placeholders',
  'Icons',
  'Avatars and images',
  'Searched lists',
  'Pages',
  'Forms',
]

/** The groups of the gallery. */
export const controlWays: Ways = Object.fromEntries(
  groups.map(group => [
    `controls ${group.toLowerCase()}`,
    async app => {
      await openGallery(app, group)
      await app.waitForLoadState('networkidle')
    },
  ]),
)
