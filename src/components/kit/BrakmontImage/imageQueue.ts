/** Maximum number of images that load at once. On a slow network, more parallel requests would delay all images. */
const MAX_PARALLEL_LOADS = 4
/** After this many milliseconds, an image that is still loading no longer counts as one of the parallel loads. */
const LOAD_TIMEOUT_MS = 10_000

type ImageRequest = {
  /** False on a covered screen and in a closed drawer. */
  isInFront: () => boolean
  /** Whether the image's space is inside the window. Only checked if `isInFront` returns true. */
  isInView: () => boolean
  /** Whether the image is cached. Cached images load without waiting. */
  isCached: () => Promise<boolean>
  load: () => void
}

/** Images that wait for their turn, in the order in which they were mounted. */
const waiting = new Set<ImageRequest>()
/** Images mounted since `processQueue` last ran. */
const newRequests: ImageRequest[] = []
const loading = new Map<ImageRequest, ReturnType<typeof setTimeout>>()

/** Prefers visible images, then other images of the focused screen. */
function chooseNext(): ImageRequest | undefined {
  const all = [...waiting]
  const inFront = all.filter(({ isInFront }) => isInFront())
  return inFront.find(({ isInView }) => isInView()) ?? inFront[0] ?? all[0]
}

function startLoads() {
  while (loading.size < MAX_PARALLEL_LOADS) {
    const next = chooseNext()
    if (!next) return
    waiting.delete(next)
    loading.set(
      next,
      setTimeout(() => dequeueImage(next), LOAD_TIMEOUT_MS),
    )
    next.load()
  }
}

/** Loads all cached images in one go, because loading them one by one would make React render again for each. */
async function loadCached(images: ImageRequest[]) {
  const areCached = await Promise.all(images.map(({ isCached }) => isCached()))
  for (const [at, image] of images.entries()) if (areCached[at] && waiting.delete(image)) image.load()
}

/** Call this function in a microtask. Otherwise it could load an image that a scrolling list is about to replace. */
function processQueue() {
  startLoads()
  void loadCached(newRequests.splice(0).filter((image) => waiting.has(image)))
}

function dequeueImage(image: ImageRequest) {
  waiting.delete(image)
  clearTimeout(loading.get(image))
  if (loading.delete(image)) queueMicrotask(processQueue)
}

/**
 * Calls `load` when it is the image's turn. Call the returned function when the image has loaded, failed or unmounted.
 */
export function enqueueImage(image: ImageRequest): () => void {
  waiting.add(image)
  newRequests.push(image)
  queueMicrotask(processQueue)
  return () => dequeueImage(image)
}
