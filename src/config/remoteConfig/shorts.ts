/** Settings for story shorts and video shorts. Positions count from 0 and include ads and other special pages. */
export const shorts = {
  /**
   * Ads among the story shorts: the first follows after `adStartOffset` stories, then another one after every
   * `adInterval - 1` stories. With an offset of 0 or an interval of 1, there are no ads. With an interval of 0, there
   * is one.
   */
  shortsAdIntervalConfig: { adStartOffset: 3, adInterval: 4 },
  /**
   * Ads among the video shorts: the first follows after `adStartOffset` videos, then another one after every
   * `adInterval` videos. With an offset of 0, the first ad also follows after `adInterval` videos. With 0 for both,
   * there are no ads.
   */
  videoShortsAdInterval: { adStartOffset: 0, adInterval: 6 },
  /**
   * Call letters of another station, whose video shorts the app shows. The page with the general alerts names this
   * station, too. If empty, the app uses the station's own id.
   */
  videoShortsCallLetterOverride: '',
  /** Position of the weather among the story shorts. With -1, it is missing. See `defaultShowWeatherWidget`. */
  weatherWidgetShortsIndex: -1,
  /**
   * Title of the group of stories before which the page with the general alerts appears. It can't appear before the
   * first group. Needs `ffEnableGeneralAlertScrollerShorts`.
   */
  shortsGeneralAlertScrollerSectionTitle: 'LOCAL NEWS',
  /** Position of the page that asks the reader for feedback on the story shorts. With -1, there is no such page. */
  feedbackShortIndex: 9,
}
