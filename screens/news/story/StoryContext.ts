import { createContext } from 'react'

/** What holds a story's time, and lets it go on. */
export interface StoryControls {
  stopAnimation: () => void
  playAnimation: () => void
}

/** Gives them to what stands on a slide. */
export const StoryContext = createContext<StoryControls>({ stopAnimation() {}, playAnimation() {} })
