import { createContext, useContext } from 'react'
import type { StoryBodyProps } from './StoryBody'

/** Props of `StoryBody`, for the renderers of the story's elements, such as ads, embeds and quotations. */
export const StoryBodyContext = createContext<StoryBodyProps | null>(null)

export const useStoryBody = () => useContext(StoryBodyContext)!
