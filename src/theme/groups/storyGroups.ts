import type { ThemeColors } from '../colorSchemes'
import type { Presets } from '../presets'
import { standardPalette } from '../standardPalette'
import type { StyleGroup } from '../StyleGroup'

export const storyGroups = (colors: ThemeColors, presets: Presets) =>
  ({
    storyScreen: {
      caption: { color: colors.TEXT_COLOR },
      storyControls: {
        audioPaused: { icon: colors.CTA_TEXT, caption: colors.STORY_SCREEN_INACTIVE_ICON },
        audioPlaying: { icon: colors.CTA_TEXT, caption: colors.CTA_TEXT },
        audioListen: { icon: colors.TEXT_COLOR, caption: colors.TEXT_COLOR },
      },
      hero: {
        title: presets.title,
        info: { ...presets.byLine, color: colors.TEXT_COLOR, textTransform: 'uppercase' },
        byLine: presets.byLine,
        date: presets.byLine,
        status: presets.byLine,
        captionWrapper: { backgroundColor: colors.BACKGROUND, paddingVertical: 10 },
        caption: { color: colors.TEXT_COLOR, paddingBottom: 10, backgroundColor: colors.BACKGROUND },
        viewMore: { color: colors.PRIMARY },
        loaders: presets.loaders,
        paddingHorizontal: 20,
        video: { marginBottom: 10 },
        topicHeading: { color: colors.TOPICS_HEADING_TEXT },
        horizontalBar: { backgroundColor: colors.TOPICS_BAR_COLOR },
        topicLink: { color: colors.TOPICS_TAG_LINK_TEXT },
        tablet: {
          taboolaWall: { paddingHorizontal: 48, paddingVertical: 16 },
          title: { fontSize: 42, lineHeight: 50, paddingTop: 24, paddingBottom: 24 },
          date: { marginBottom: 4 },
          byLine: { marginBottom: 4 },
          info: { paddingHorizontal: 20, paddingTop: 8, paddingBottom: 16 },
        },
      },
      gallery: {
        fullscreenCaptionColor: standardPalette.WHITE,
        caption: { color: colors.TEXT_COLOR },
        close: { color: standardPalette.WHITE },
        accentColor: standardPalette.BLUE_200,
        fullscreenBackgroundColor: standardPalette.GREY_1200,
        tablet: {
          fullScreen: {
            thumbnailMedia: { height: 112, width: 199 },
            image: { height: 104, width: 191 },
            thumbnailContainer: { position: 'absolute', bottom: 0, marginBottom: 50 },
            caption: {
              fontWeight: '400',
              paddingHorizontal: 15,
              position: 'absolute',
              bottom: 200,
              width: 672,
              alignSelf: 'center',
              fontSize: 14,
              lineHeight: 16,
            },
          },
          common: {
            thumbnailMedia: { height: 112, width: 199 },
            image: { height: 104, width: 191 },
            caption: { fontWeight: '400', paddingHorizontal: 15, fontSize: 14, lineHeight: 16 },
          },
        },
      },
      body: {
        loaders: presets.loaders,
        h1: presets.title,
        h2: presets.h2,
        h3: presets.h3,
        h4: presets.byLine,
        h5: presets.h5,
        h6: presets.h6,
        p: presets.p,
        strong: { fontWeight: 'bold' },
        em: { fontStyle: 'italic' },
        blockquote: { color: colors.TEXT_COLOR },
        listsPrefixes: { color: colors.TEXT_COLOR, paddingLeft: 0 },
        a: { fontSize: 16, color: colors.CTA_TEXT, letterSpacing: -0.02, textDecorationLine: 'none' },
        ul: { color: colors.TEXT_COLOR },
        ol: { color: colors.TEXT_COLOR },
        strike: { textDecorationLine: 'line-through' },
        ad: { backgroundColor: colors.BACKGROUND, bottomLineColor: colors.BACKGROUND },
        backgroundColor: colors.BACKGROUND,
        textColor: colors.TEXT_COLOR,
        caption: { color: colors.TEXT_COLOR },
        commentsCta: {
          iconColor: colors.TEXT_COLOR,
          textColor: colors.CTA_TEXT,
          sectionSeparatorV2: colors.WEATHER_SEPARATOR_V2,
        },
      },
      backgroundColor: colors.BACKGROUND,
      readAloudPlayer: {
        backgroundColor: colors.AUDIO_DRAWER_BACKGROUND,
        drawerPullColor: colors.AUDIO_DRAWER_PULL_BACKGROUND,
        shadowColor: colors.AUDIO_DRAWER_SHADOW,
        audioPlayer: {
          textColor: colors.AUDIO_PLAYER_TEXT,
          iconColor: colors.BLACK,
          disabledIconColor: colors.STORY_SCREEN_INACTIVE_ICON,
          fakeProgressBarColorAndroid: colors.FAKE_PROGRESS_BAR_COLOR_ANDROID,
          fakeProgressBarColoriOS: colors.FAKE_PROGRESS_BAR_COLOR_IOS,
        },
        mainTextColor: colors.TEXT_COLOR,
        softTextColor: colors.AUDIO_PLAYER_TEXT,
        disabledTextColor: colors.STORY_SCREEN_INACTIVE_ICON,
      },
      Tags: {
        topicHeading: { color: colors.TOPICS_HEADING_TEXT },
        horizontalBar: { backgroundColor: colors.TOPICS_BAR_COLOR },
      },
      shareButtonIconStyle: {
        watchScreen: { color: colors.PRIMARY },
        storyScreen: { color: colors.TEXT_COLOR },
      },
      saveStoryButtonStyle: {
        savedStoryColor: colors.TOPICS_TAG_LINK_TEXT,
        unsavedStoryColor: colors.TEXT_COLOR,
      },
      popUp: { container: { color: colors.TOOL_TIP_BACKGROUND }, text: { color: colors.TOOL_TIP_TEXT } },
    },
  }) satisfies StyleGroup
