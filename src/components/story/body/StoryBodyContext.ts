import { createContext, useContext } from 'react'
import type { StoryBodyProps } from './StoryBody'

/** What the story's own elements (ads, embeds, quotes) need beside their markup. */
export const StoryBodyContext = createContext<StoryBodyProps | null>(null)

export const useStoryBody = () => useContext(StoryBodyContext)!
