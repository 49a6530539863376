/** Maximum number of images that load at once. On a slow network, more parallel requests would delay all images. */
const AT_ONCE = 4
/** Milliseconds after which an image no longer delays the others, if it is slow or never reports that it has loaded. */
const LONGEST_TURN = 10_000

type Picture = {
  /** False on a covered screen and in a closed drawer. */
  isInFront: () => boolean
  /** Whether the image's space is inside the window. Only checked if `isInFront` returns true. */
  isInView: () => boolean
  /** Whether the image is cached. Cached images load without waiting. */
  isKept: () => Promise<boolean>
  load: () => void
}

/** Images that wait for their turn, in the order in which they were mounted. */
const waiting = new Set<Picture>()
/** Images mounted since `arrange` last ran. */
const newOnes: Picture[] = []
const loading = new Map<Picture, ReturnType<typeof setTimeout>>()

/** Prefers visible images, then other images of the focused screen. */
function chooseNext(): Picture | undefined {
  const all = [...waiting]
  const inFront = all.filter(({ isInFront }) => isInFront())
  return inFront.find(({ isInView }) => isInView()) ?? inFront[0] ?? all[0]
}

function giveTurns() {
  while (loading.size < AT_ONCE) {
    const next = chooseNext()
    if (!next) return
    waiting.delete(next)
    loading.set(
      next,
      setTimeout(() => leave(next), LONGEST_TURN),
    )
    next.load()
  }
}

/** Loads all cached images in one go, because loading them one by one would make React render again for each. */
async function loadKept(pictures: Picture[]) {
  const areKept = await Promise.all(pictures.map(({ isKept }) => isKept()))
  for (const [at, picture] of pictures.entries()) if (areKept[at] && waiting.delete(picture)) picture.load()
}

/**
 * Runs in a microtask after each change. So a list that is flung far can unmount its old images and mount the new ones
 * before the next image is chosen.
 */
function arrange() {
  giveTurns()
  void loadKept(newOnes.splice(0).filter((picture) => waiting.has(picture)))
}

function leave(picture: Picture) {
  waiting.delete(picture)
  clearTimeout(loading.get(picture))
  if (loading.delete(picture)) queueMicrotask(arrange)
}

/**
 * Calls `load` when it is the image's turn. Call the returned function when the image has loaded, failed or unmounted.
 */
export function waitForTurn(picture: Picture): () => void {
  waiting.add(picture)
  newOnes.push(picture)
  queueMicrotask(arrange)
  return () => leave(picture)
}
