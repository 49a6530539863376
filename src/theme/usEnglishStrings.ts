const dailyForecast = {
  monday: 'Monday',
  tuesday: 'Tuesday',
  wednesday: 'Wednesday',
  thursday: 'Thursday',
  friday: 'Friday',
  saturday: 'Saturday',
  sunday: 'Sunday',
  headerLabel: 'Daily',
  sevenDayForecast: '7 Day Forecast',
  hourlyForecast: 'Hourly Forecast',
}

/** All fixed strings of the user interface. Placeholders have the form "<%= name %>". */
export const usEnglishStrings = {
  code: 'us-en',
  language: 'US English',
  strings: {
    pdf: {
      error: {
        message: 'There was an issue configuring the JSON blob, please try again.\nError:',
      },
    },
    feed: {
      footer: {
        message: 'You’ve reached the end of the Feed',
        button: 'BACK TO TOP',
      },
      weatherWidgetHeader: {
        hiTemperatureLabel: 'H',
        LoTemperatureLabel: 'L',
      },
      alertCarousel: {
        pinnedAlert: 'PINNED ALERT',
        dismiss: 'DISMISS',
      },
    },
    snackBar: {
      errorLabel: 'ERROR',
      loadingError: 'SOMETHING FAILED TO LOAD',
      imageError: 'IMAGES NOT AVAILABLE ',
      tryAgainError: 'OOPS! TRY THAT AGAIN',
      connectionError: 'NO INTERNET CONNECTION',
      settingsCloseButton: 'SETTINGS',
      retryCloseButton: 'RETRY',
      successCloseButton: 'CLOSE',
      editProfileSuccess: 'Profile update successful',
      successLabel: 'SUCCESS',
      emailSuccessLabel: 'Another email has been sent',
      signInSuccessful: 'Sign In Successful',
      signInFailed: 'Sign In Failed',
      signedOut: 'You were signed out. Please sign in again.',
    },
    teaserCards: {
      advertisement: 'Advertisement',
      sponsored: 'Sponsored',
    },
    share: {
      messageTemplate: 'Check out this article <%= url %>',
    },
    story: {
      hero: {
        byline: 'by',
        viewMore: {
          more: 'View More',
          less: 'View Less',
        },
      },
    },
    errorScreen: {
      title: 'ERROR',
      header: 'PAGE FAILED TO LOAD',
      body: 'Something went wrong, please check your connectivity settings and make sure your WiFi is turned on.',
      retryDescription: 'You can also RETRY loading the page.',
      retryButton: 'retry',
      orText: 'or',
      checkSettingsButton: 'CHECK SETTINGS',
      gone: {
        title: 'SORRY',
        header: 'NO LONGER AVAILABLE',
        body: 'This has been taken down, or it has moved.',
        retryDescription: 'You can RETRY loading the page.',
      },
    },
    weatherScreen: {
      searchTip: 'You can now change your location with just a quick search of a city or zipcode.',
      currentForecast: {
        precipitationLabel: 'Precip',
        humidityLabel: 'Humidity',
        windLabel: 'Wind',
        uvLabel: 'UV',
      },
      hourlyForecast: {
        currentHourString: 'Now',
        headerLabel: 'Hourly',
      },
      dailyForecast,
      mapsTabs: {
        weatherTabTitle: 'Weather',
        trafficTabTitle: 'Traffic',
      },
      latestForecast: {
        headerLabel: 'Latest Forecast',
      },
      latestForecastV2: {
        headerLabel: 'LATEST FORECAST',
      },
      latestWeathercast: {
        headerLabel: 'Latest Weathercast',
      },
      todaysRecord: {
        headerLabel: "TODAY'S RECORD",
      },
      weatherMaps: {
        headerLabel: 'WEATHER MAPS',
      },
      weatherCams: {
        headerLabel: 'WEATHER CAMERAS',
      },
      latestWeathercastV2: {
        headerLabel: 'LATEST WEATHERCAST',
      },
      helpfulWeatherLinks: {
        headerLabel: 'HELPFUL WEATHER LINKS',
      },
      seeMoreLabel: 'SEE MORE',
      weatherName: 'Weather',
      interactiveRadar: {
        interactiveRadarLabel: 'INTERACTIVE RADAR',
      },
      weatherHeroV2: {
        currentForecastV2: {
          precipitationLabel: 'Precipitation',
          humidityLabel: 'Humidity',
          windLabel: 'Wind',
          uvLabel: 'UV Index',
        },
        dailyForecastV2: dailyForecast,
      },
      sunsetForecast: {
        headerLabel: 'SUNSET',
      },
    },
    searchScreen: {
      endOfFeed: "You've reached the end of the Feed",
      toTopButton: 'BACK TO TOP',
      searchResults: 'Search Result',
      noResultsFound: 'No Results Found',
      noResultsInstructions: 'Try adjusting your search to find what you are looking for.',
    },
    watch: {
      defaultSection: {
        teaserCards: {
          nowPlaying: 'NOW PLAYING',
          upNext: 'UP NEXT',
        },
        listFooter: {
          button: 'BACK TO TOP',
          message: 'You’ve reached the end of the Feed',
        },
      },
      liveSection: {
        teaserCards: {
          nowPlaying: 'NOW PLAYING',
        },
        noContent: {
          headerLabel: 'LIVE Broadcast Ended',
          bodyLabel: 'Our live broadcast has ended. Please check our schedule for upcoming live broadcasts.',
          bodyLabelWithoutSchedule: 'Our live broadcast has ended.',
        },
        schedule: {
          liveScheduleHeader: 'LIVE SCHEDULE',
          fullScheduleLink: 'SEE FULL SCHEDULE',
        },
        end: {
          message: 'You’ve reached the end of the Feed',
          button: 'BACK TO TOP',
        },
      },
      videoPlayer: {
        autoPlayToggleLabel: 'AUTOPLAY NEXT',
        videoStatus: {
          new: 'NEW',
          updated: 'UPDATED',
        },
      },
    },
    settingsScreen: {
      title: 'Settings',
      notifications: {
        sectionTitle: 'Device Notifications',
        toggleDescription: 'Silence notifications in app at any time.',
        toggleLabel: 'Notification',
        osSettingsButtonDescription: 'Turn on notifications for <%= SITE_SLUG %> in device settings.',
        osSettingsButtonTitle: 'TURN ON NOTIFICATIONS',
      },
      weather: {
        sectionTitle: 'Weather Widget',
        toggleDescription: 'Display current weather condition in newsfeed.',
        toggleLabel: 'Weather Widget',
      },
      shorts: {
        sectionTitle: 'Shorts Experience',
        toggleDescription: 'Display short-form content in your newsfeed.',
        toggleLabel: 'Shorts Experience',
      },
    },
    exploreScreen: {
      viewMoreButtonTitle: 'View All',
      viewLessButtonTitle: 'View Less',
    },
    meScreen: {
      settingsText: 'App Settings',
      surveyText: 'Share App Feedback',
      legalNoticeText: 'Legal, Copyright, & Policies',
      newsLetterPreferencesText: 'Newsletter Preferences',
      signOutButtonText: 'Sign Out',
      manageAccountText: 'Manage Account',
      signInOrCreateText: 'Sign in or create a new account to',
      signInExperienceText: 'enhance your news experience.',
      signInTextButtonText: 'Sign In or Create Account',
      helpSupportButtonText: 'Help & Support',
      privacyChoicesButtonText: 'Your Privacy Choices',
    },
    helpSupportScreen: {
      surveyButtonText: 'Share App Feedback',
      contactUsButtonText: 'Contact Us',
    },
    settingsCopyrightScreenStrings: {
      screenTitle: 'Legal, Copyright, and Policies',
    },
    sponsorshipPill: {
      broughtToYouBy: 'brought to you by',
    },
    newsletterPreferencesScreen: {
      registeredEmailHeader: 'Registered Email',
      dailyNewsletterHeader: 'Daily Newsletter',
      dailyNewsletterDescription:
        'Receive the top and most interesting stories from our community once a day delivered right to your inbox.',
      dailyWeatherNewsletterHeader: 'Daily Weather Newsletter',
      dailyWeatherNewsletterDescription:
        'Get daily weather updates, alerts and expert insights. Sign up now to receive the latest forecasts and weather related news stories.',
      optInButton: 'Opt In Newsletter',
    },
    changePasswordScreen: {
      changePasswordHeader: 'Change Password',
      passwordResetDescription: 'A password reset email will be sent to:',
      confirmButtonDescription:
        'By clicking the "Confirm" button, you agree to proceed with the password reset process.',
      confirmButtonText: 'Confirm',
    },
    changePasswordOpenMailScreen: {
      changePasswordHeader: 'Change Password',
      passwordResetDescription: 'A password reset email has been sent to:',
      openMailDescription:
        'It may take a few minutes to arrive. if you did not receive it, please check your spam folder or click Resend Email and we’ll send it again.',
      openMailButtonText: 'Open Mail App',
      resendButtonText: 'Resend Email',
    },
    splashScreen: {
      sponsoredby: 'SPONSORED BY',
    },
    editProfileScreen: {
      alertTitle: 'Screen Name',
      alertMessage:
        'Your screen name is unique to you and is part of your online identity for interacting and engaging with other members in our communities. \n\n Please select an appropriate and respectful name. Inappropriate names may result in suspension of your account.',
      saveChangesButtonText: 'Save Changes',
    },
    audioPopUpStrings: {
      disabledTip: 'Audio disabled by content producer',
      onboardingTip: 'Hear the news!\nTap here to listen to the story',
    },
    notificationsOptinInCard: {
      dismissText: 'Not Now',
      enableText: 'Enable Notifications',
      descriptionText:
        'Stay up to date with critical local news alerts & weather. Silence alerts in app at any time.',
    },
    shortsTooltip: {
      enableTooltip: 'Prefer bite-sized updates? Switch to Shorts anytime.',
      disableTooltip: 'Prefer full-length articles? Switch to List View anytime.',
      dismiss: 'Dismiss',
    },
    shortsBottomNavTooltip: {
      description: 'Explore NEW bite-size Video Shorts',
      dismiss: 'Dismiss',
    },
    alerts: {
      appleAccountDeleted: {
        title: 'Account No Longer Available',
        message:
          'Your Apple sign-in was removed in your device settings. Please sign in again to create a new account.',
        close: 'Close',
      },
    },
  },
}

export type StringTable = typeof usEnglishStrings
export type Strings = StringTable['strings']
