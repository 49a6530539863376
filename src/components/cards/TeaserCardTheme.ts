/** Colours of a story's card. Each style generator has defaults for the colours that it uses. */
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
