/** The colours of a story's card; each style generator has a default for those that it reads. */
export type TeaserCardTheme = Partial<
  Record<
    | 'backgroundColor'
    | 'bottomLineColor'
    | 'fontColor'
    | 'gradientColor'
    | 'shadowColor'
    | 'infobarBackgroundColor'
    | 'statusColor'
    | 'channelColor'
    | 'timeSincePublishColor'
    | 'overrideTextColor'
    | 'sponsorTextColor'
    | 'dotColor'
    | 'animationForegroundColor'
    | 'animationBackgroundColor',
    string
  >
> & { height?: number }

export const NO_THEME: TeaserCardTheme = {}
