import { selectMedia2Url } from '@/data/config'
import { useAppSelector } from '@/data/hooks'
import { selectAdStrings, selectFeedScreenStrings, selectTeaserCardStrings } from '@/data/strings'
import {
  selectFeedSectionTitleThemeConfig,
  selectFeedThemeConfig,
  selectTeaserNewsFeedThemeConfig,
} from '@/data/theme'
import { FeedListWrapper, type FeedListWrapperProps } from './FeedListWrapper'

type FromStore =
  | 'media2Url'
  | 'strings'
  | 'theme'
  | 'teaserCardStrings'
  | 'newsFeedTheme'
  | 'feedSectionTitleTheme'
  | 'advertisementStrings'

type ConnectedFeedListWrapperProps = Omit<FeedListWrapperProps, FromStore> &
  Partial<Pick<FeedListWrapperProps, FromStore>>

/** The feed list with its texts and colours; what the caller gives wins. */
export const ConnectedFeedListWrapper = (props: ConnectedFeedListWrapperProps) => (
  <FeedListWrapper
    media2Url={useAppSelector(selectMedia2Url)}
    strings={useAppSelector(selectFeedScreenStrings)}
    theme={useAppSelector(selectFeedThemeConfig)}
    teaserCardStrings={useAppSelector(selectTeaserCardStrings)}
    newsFeedTheme={useAppSelector(selectTeaserNewsFeedThemeConfig)}
    feedSectionTitleTheme={useAppSelector(selectFeedSectionTitleThemeConfig)}
    advertisementStrings={useAppSelector(selectAdStrings)}
    {...props}
  />
)
