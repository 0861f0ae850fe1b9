import { sourceOf } from './partners/partnerTheme'
import { contentSections } from './sections/content'
import { controlSections } from './sections/controls'
import { popupSections } from './sections/popups'
import { screenSections } from './sections/screens'
import type { ThemeSource } from './sections/source'
import { shadowStyle } from './shadows'

/** The base look. Every section is computed, so a changed colour or constant reaches all that is made of it. */
export function mainTheme(source: ThemeSource = sourceOf({})) {
  const { iosShadows, androidShadows } = source.constants
  return {
    colorScheme: 'light' as 'light' | 'dark',
    ...source,
    shadows: {
      slightlyElevatedContent: shadowStyle(iosShadows.slightlyElevated, androidShadows.elevationSmall),
    },
    ...controlSections(source),
    ...contentSections(source),
    ...popupSections(source),
    ...screenSections(source),
  }
}
