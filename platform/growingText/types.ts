/** Style that makes a field of several lines as high as its text. */
export interface GrowingText {
  fieldSizing?: 'content'
}
