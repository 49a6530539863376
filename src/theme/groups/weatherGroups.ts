import type { ThemeColors } from '../colorSchemes'
import type { Presets } from '../presets'
import { standardPalette } from '../standardPalette'
import type { StyleGroup } from '../StyleGroup'

export const weatherGroups = (colors: ThemeColors, presets: Presets) =>
  ({
    weatherScreen: {
      borderTopColor: colors.SEPARATOR,
      backgroundColor: colors.BACKGROUND,
      backgroundColorLoading: colors.BACKGROUND,
      accentColor: colors.TEXT_COLOR,
      headerBorder: colors.GREY_2,
      currentForecast: { fontColor: standardPalette.WHITE, accentColor: colors.BACKGROUND },
      hourlyForecast: {
        fontColor: colors.WEATHER_TEXT,
        accentColor: colors.SEPARATOR,
        backgroundColor: colors.WEATHER_BG,
      },
      dailyHeader: { color: colors.WEATHER_TEXT, backgroundColor: colors.WEATHER_BG },
      sectionSeparator: colors.SEPARATOR,
      sectionSeparatorV2: colors.WEATHER_SEPARATOR_V2,
      dailyForecast: {
        backgroundColor: colors.WEATHER_BG,
        container: { borderTopColor: colors.SEPARATOR, borderBottomColor: colors.SEPARATOR },
        dailyLineItem: {
          dayOfWeek: { color: colors.WEATHER_TEXT },
          icon: { color: colors.WEATHER_TEXT },
          hiTemp: { color: colors.WEATHER_TEXT },
          loTemp: { color: colors.WEATHER_TEXT },
        },
      },
      weatherHeroV2: {
        backgroundGradientColor: standardPalette.GREY_1500,
        currentForecastV2: { fontColor: colors.WEATHER_TEXT_V2 },
        defaultBackgroundColor: colors.BLUE_DK,
        dailyHourlyForecastV2: {
          container: { borderTopColor: colors.SEPARATOR, borderBottomColor: colors.SEPARATOR },
          forecastToggleContainer: { backgroundColor: colors.FORECAST_TOGGLE_COLOR },
          forecastToggleText: { color: colors.WEATHER_TEXT_V2 },
          dailyLineItem: {
            dayOfWeek: { color: colors.WEATHER_TEXT_V2 },
            icon: { color: colors.WEATHER_TEXT },
            hiTemp: { color: colors.WEATHER_TEXT_V2 },
            loTemp: { color: colors.WEATHER_TEXT },
            precipChance: { color: colors.WEATHER_TEXT_V2 },
          },
          hourlyLineItem: {
            hour: { color: colors.WEATHER_TEXT_V2 },
            icon: { color: colors.WEATHER_TEXT },
            temperature: { color: colors.WEATHER_TEXT_V2 },
            precipChance: { color: colors.WEATHER_TEXT_V2 },
          },
        },
      },
      weatherDrawer: {
        dailyWeatherSlide: {
          hiTemp: { color: colors.WEATHER_TEXT_V2 },
          loTemp: { color: colors.WEATHER_TEXT_V2 },
        },
      },
      latestForecast: {
        header: { color: colors.TEXT_COLOR },
        h1: presets.title,
        h2: presets.h2,
        h3: presets.h3,
        h4: presets.byLine,
        h5: presets.h5,
        h6: presets.h6,
        p: presets.p,
        strong: { color: colors.TEXT_COLOR },
        em: { color: colors.TEXT_COLOR },
        blockquote: { color: colors.TEXT_COLOR },
        li: { color: colors.TEXT_COLOR },
        listsPrefixes: { color: colors.TEXT_COLOR },
        a: { color: colors.TEXT_COLOR },
        strike: { color: colors.TEXT_COLOR },
        seeMore: { color: colors.CTA_TEXT },
        expandToggleButton: colors.BACKGROUND,
      },
      todaysRecord: {
        labelColor: colors.TEXT_COLOR,
        highColor: colors.WEATHER_RECORD_HIGH,
        lowColor: colors.WEATHER_RECORD_LOW,
      },
      mapsTabs: {
        activeTab: { backgroundColor: colors.BACKGROUND, borderColor: colors.PRIMARY },
        tabTitle: { color: colors.PRIMARY },
        tabBarContainer: { backgroundColor: colors.GREY_1 },
      },
      helpfulWeatherLinks: { color: colors.CTA_TEXT },
      weatherGallery: { fontColor: colors.TEXT_COLOR },
      seeMoreText: { color: colors.CTA_TEXT },
      rightIcon: { color: colors.CTA_TEXT },
      weatherRightIcon: { color: colors.CTA_TEXT },
      SearchField: presets.SearchField,
      toolTipTheme: presets.toolTipTheme,
      sunsetUi: { titleColor: colors.TEXT_COLOR },
    },
    weatherSearchScreen: {
      container: { backgroundColor: colors.BACKGROUND },
      SearchField: presets.SearchField,
      headerText: { fontSize: 24, lineHeight: 28, fontWeight: 'normal', color: colors.TEXT_COLOR },
    },
    mapScreen: { container: { backgroundColor: colors.TEXT_COLOR } },
  }) satisfies StyleGroup
