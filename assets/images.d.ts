/** A picture of the app, as image views take it. */
declare module '*.png' {
  const image: import('react-native').ImageRequireSource
  export default image
}
