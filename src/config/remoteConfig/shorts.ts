export const shorts = {
  shortsAdIntervalConfig: { adStartOffset: 3, adInterval: 4 },
  videoShortsAdInterval: { adStartOffset: 0, adInterval: 6 },
  videoShortsCallLetterOverride: '',
  /** Position of the weather widget among the story shorts. With -1, there is no widget. */
  weatherWidgetShortsIndex: -1,
  shortsGeneralAlertScrollerSectionTitle: 'LOCAL NEWS',
  feedbackShortIndex: 9,
}
