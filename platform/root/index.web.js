// From its own file: the front door of the package brings everything for native modules along.
export { default as registerRootComponent } from 'expo/src/launch/registerRootComponent'
