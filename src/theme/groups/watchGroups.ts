import type { ThemeColors } from '../colorSchemes'
import type { Presets } from '../presets'
import type { StyleGroup } from '../StyleGroup'

export const watchGroups = (colors: ThemeColors, presets: Presets) =>
  ({
    watch: {
      tabNav: {
        ...presets.tabBar,
        isLiveIndicator: {
          isLive: { backgroundColor: colors.IS_LIVE },
          isNotLive: { backgroundColor: colors.GREY_2 },
        },
      },
      screen: {
        common: {
          container: { backgroundColor: colors.BACKGROUND },
          listFooter: { buttonColor: colors.CTA_TEXT, message: { color: colors.TEXT_COLOR, marginLeft: 8 } },
          refreshIndicatorColor: colors.PRIMARY,
          errorScreen: {
            containerbackGroundColor: colors.BACKGROUND,
            titleText: { color: colors.DANGER },
            headerText: { color: colors.TEXT_COLOR },
            bodyText: { color: colors.TEXT_COLOR },
            retryText: { color: colors.PRIMARY },
            orText: { color: colors.PRIMARY },
            checkSettingsText: { color: colors.ERROR_CHECK_SETTINGS_TEXT },
          },
          headerTextStyle: { color: colors.TEXT_COLOR },
        },
        defaultSection: {
          teaserCards: {
            borderTopLeftRadius: 5,
            borderTopRightRadius: 5,
            borderBottomLeftRadius: 5,
            borderBottomRightRadius: 5,
            nowPlayingBackgroundColor: colors.PRIMARY,
            backgroundColor: colors.CTA_TEXT,
            timeSincePublishText: { color: colors.GREY_3, fontSize: 12, fontWeight: '600' },
            title: { color: colors.TEXT_COLOR, fontSize: 16, fontWeight: '600' },
          },
        },
        liveSection: {
          teaserCards: {
            borderTopLeftRadius: 5,
            borderTopRightRadius: 5,
            borderBottomLeftRadius: 5,
            borderBottomRightRadius: 5,
            imageAspectRatio: 1.7,
            timeSincePublishText: { color: colors.GREY_3, fontSize: 12, fontWeight: '600' },
            title: { color: colors.TEXT_COLOR, fontSize: 16, fontWeight: '600' },
          },
          noContent: { headerText: { color: colors.TEXT_COLOR }, bodyText: { color: colors.TEXT_COLOR } },
          schedule: {
            backgroundColor: { color: colors.BACKGROUND },
            baseText: { color: colors.TEXT_COLOR },
            notLiveScheduleText: { color: colors.GREY_3 },
            scheduleBorder: { color: colors.GREY_1 },
            timeContainerBackground: { backgroundColor: colors.WATCH_SCHEDULE_BG },
            fullScheduleLink: { color: colors.CTA_TEXT },
            liveTag: { color: colors.IS_LIVE },
          },
        },
      },
      videoPlayer: {
        loaderColor: colors.PRIMARY,
        videoPlayerContainer: { backgroundColor: colors.BACKGROUND, paddingHorizontal: 0 },
        videoPlayerContentContainer: { borderTopLeftRadius: 0, borderTopRightRadius: 0 },
        videoStatusBar: {
          contentContainer: { paddingHorizontal: 15, paddingVertical: 5 },
          gradientBaseColor: colors.BACKGROUND,
          container: { borderBottomColor: colors.GREY_1 },
          channelText: { textTransform: 'uppercase', fontWeight: 'bold', color: colors.CTA_TEXT },
          timeSincePublishText: { color: colors.GREY_3 },
          newStatusText: { color: colors.RED },
          updatedStatusText: { color: colors.ORANGE },
          separatorDot: { backgroundColor: colors.GREY_3 },
          shareButtonIconStyle: { color: colors.PRIMARY },
        },
        autoPlayToggle: { label: { color: colors.CTA_TEXT, fontWeight: 'bold' } },
        videoTitleOverlay: { titleText: { color: colors.ALWAYS_WHITE }, gradientBaseColor: colors.PRIMARY },
      },
    },
  }) satisfies StyleGroup
