/** Creates a video element that plays inside the page, not in full screen. */
export function createVideo(): HTMLVideoElement {
  const video = document.createElement('video')
  video.playsInline = true
  // Otherwise, Firefox doesn't send the video's requests through the service worker.
  video.crossOrigin = 'anonymous'
  return video
}
