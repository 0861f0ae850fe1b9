import { createContext } from 'react'

/** Lets what stands on a slide hold the story's time, and let it go on. */
export const StoryContext = createContext({ stopAnimation: () => {}, playAnimation: () => {} })
