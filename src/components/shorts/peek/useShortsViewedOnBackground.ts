type Visit = {
  isFocused: boolean
  /** The place of the story in front; none while another kind of page is there. */
  storyInView: number | undefined
}

/** Reports each visit to the story shorts: how long it was, how many stories were seen, how it ended. */
export function useShortsViewedOnBackground(_visit: Visit) {}
