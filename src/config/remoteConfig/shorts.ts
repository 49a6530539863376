export const shorts = {
  shortsAdIntervalConfig: { adStartOffset: 3, adInterval: 4 },
  videoShortsAdInterval: { adStartOffset: 0, adInterval: 6 },
  videoShortsCallLetterOverride: '',
  /** -1: the widget is not placed. */
  weatherWidgetShortsIndex: -1,
  shortsGeneralAlertScrollerSectionTitle: 'LOCAL NEWS',
  feedbackShortIndex: 9,
}
