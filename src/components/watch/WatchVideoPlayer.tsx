import { useMemo, useRef, useState } from 'react'
import { ActivityIndicator, View } from 'react-native'
import { ConnectedThemedSwitch } from '@/components/kit/ThemedSwitch'
import { share } from '@/components/share'
import { VideoPlayer, type VideoPlayerHandle } from '@/components/video'
import { WatchVideoStatus } from '@/data/watch'
import { ensureFullUrl } from '@/lib/links'
import { isValidUrl } from '@/lib/urls'
import { SCREENS } from '@/navigation'
import type { selectWatchScreenStrings } from '@/data/strings'
import type { ApplicationTheme } from '@/theme/ApplicationTheme'
import type { ShownVideo } from './useLoadNewVideoEffect'
import { VideoStatusBar } from './VideoStatusBar'
import { VIDEO_STATUS_BAR_CONTAINER_HEIGHT } from './VideoStatusBar.styles'
import { VideoTitleOverlay } from './VideoTitleOverlay'
import { AUTO_PLAY_TOGGLE_CONTAINER_HEIGHT, generateWatchVideoPlayerStyles } from './WatchVideoPlayer.styles'

type WatchVideoPlayerProps = {
  video?: ShownVideo
  width: number
  /** Whether each video starts by itself. */
  isAutoplayEnabled: boolean
  setAutoplayEnabled: (isEnabled: boolean) => void
  /** Starts this video even without autoplay, because the reader has selected it. */
  mustStart: boolean
  playNext: () => void
  checkConnection: () => Promise<boolean>
  publisherBaseUrl: string
  station: string
  strings: ReturnType<typeof selectWatchScreenStrings>['videoPlayer']
  theme: ApplicationTheme['watch']['videoPlayer']
}

/**
 * Number of failed videos in a row that are skipped. After another failure, the video is probably not the cause, and
 * the rest of the queue would fail as well.
 */
const MAX_FAILURES = 1

/**
 * Converts a path to a full URL. Keeps URLs such as "example.com/news", because `ensureFullUrl` could mistake the host
 * for a path on the station's site.
 */
const getShareUrl = (storyUrl: string, siteUrl: string) =>
  isValidUrl(storyUrl) ? storyUrl : ensureFullUrl(storyUrl, siteUrl)

/** Player of the Watch tab, with the status of the video and a switch for autoplay. */
export function WatchVideoPlayer({ video, width, strings, theme, ...props }: WatchVideoPlayerProps) {
  const styles = useMemo(() => generateWatchVideoPlayerStyles(theme, width), [theme, width])
  const player = useRef<VideoPlayerHandle>(null)
  const failuresInRow = useRef(0)
  const [startedUuid, setStartedUuid] = useState('')

  if (!video) {
    const height = (width * 9) / 16 + VIDEO_STATUS_BAR_CONTAINER_HEIGHT + AUTO_PLAY_TOGGLE_CONTAINER_HEIGHT
    return (
      <View style={[styles.container, styles.loader, { height }]}>
        <ActivityIndicator size="large" color={theme.loaderColor} />
      </View>
    )
  }

  const { uuid, title, storyUrl, status } = video
  const shareUrl = storyUrl ? getShareUrl(storyUrl, props.publisherBaseUrl) : undefined
  const { new: newText, updated: updatedText } = strings.videoStatus
  const statusText = status && (status === WatchVideoStatus.NEW ? newText : updatedText)

  const handleStart = () => setStartedUuid(uuid)

  async function playNextAfterFailure() {
    // Without a connection, the next video would fail too, and the reader would lose their position in this one.
    if (!(await props.checkConnection()) || !player.current?.hasFailed()) return
    failuresInRow.current += 1
    if (failuresInRow.current <= MAX_FAILURES) props.playNext()
  }

  function shareVideo(url: string) {
    const place = { station: props.station, screen_type: SCREENS.WATCH, screen: url }
    void share({ url, message: title, ...place })
    player.current?.countShare()
  }

  return (
    <View style={styles.container}>
      <View style={styles.picture}>
        <VideoPlayer
          ref={player}
          videoUri={video.videoUrl}
          videoTitle={title}
          videoUuid={uuid}
          assetId={video.assetId}
          thumbUrl={video.thumbUrl}
          adTagUrl={video.adTagUrl}
          autostart={props.isAutoplayEnabled}
          mustStart={props.mustStart}
          autoRetry
          screenName={SCREENS.WATCH}
          allowUseNavigation
          externalStyles={styles.fill}
          testID="watch-player"
          onAdStarted={handleStart}
          onPlay={handleStart}
          onPlaying={() => (failuresInRow.current = 0)}
          onEnd={() => {
            setStartedUuid('')
            props.playNext()
          }}
          onError={() => void playNextAfterFailure()}
        />
        {startedUuid !== uuid && (
          <VideoTitleOverlay testID="video-title-overlay" title={title} theme={theme.videoTitleOverlay} />
        )}
      </View>
      <VideoStatusBar
        testID="video-status-bar"
        nowPlaying={video}
        status={statusText ?? ''}
        shareUrl={shareUrl}
        onShare={() => shareUrl && shareVideo(shareUrl)}
        theme={theme.videoStatusBar}
      />
      <View style={styles.autoPlayToggle} testID="auto-play-toggle">
        <ConnectedThemedSwitch
          label={strings.autoPlayToggleLabel}
          labelStyle={styles.autoPlayLabel}
          testID="auto-play-toggle"
          value={props.isAutoplayEnabled}
          onValueChange={props.setAutoplayEnabled}
        />
      </View>
    </View>
  )
}
