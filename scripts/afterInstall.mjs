import { patchPackages, runOrStop, tool } from './tools.mjs'

patchPackages()
runOrStop(tool('tsx'), ['scripts/icons/build.ts'])
