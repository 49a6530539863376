/** On a weak network a few pictures come soon one after the other; many at once all come late. */
const AT_ONCE = 4
/** One that takes longer, or never tells that it has come, no longer holds up the others. */
const LONGEST_TURN = 10_000

type Picture = {
  /** The screen that it belongs to; one outside all screens lies above them. */
  screen?: { isFocused: () => boolean }
  /** False in a closed drawer of the screen. */
  isOpened: () => boolean
  /** Whether the reader sees its place, when its screen is in front. */
  isInView: () => boolean
  /** Whether the phone has it already: then it needs no turn. */
  isKept: () => Promise<boolean>
  load: () => void
}

/** In the order in which they were drawn. */
const waiting = new Set<Picture>()
const loading = new Map<Picture, ReturnType<typeof setTimeout>>()

/** Those that the reader sees go first, then the others of the screen in front. */
function chooseNext(): Picture | undefined {
  const all = [...waiting]
  const screens = [...new Set(all.map(({ screen }) => screen))]
  const inFront = screens.filter((screen) => !screen || screen.isFocused())
  const ofFront = all.filter(({ screen, isOpened }) => inFront.includes(screen) && isOpened())
  return ofFront.find(({ isInView }) => isInView()) ?? ofFront[0] ?? all[0]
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

function leave(picture: Picture) {
  waiting.delete(picture)
  clearTimeout(loading.get(picture))
  if (loading.delete(picture)) giveTurns()
}

/** Lets the picture load when it is its turn. The result ends that: it has come, failed or gone. */
export function waitForTurn(picture: Picture): () => void {
  waiting.add(picture)
  giveTurns()
  if (waiting.has(picture))
    picture.isKept().then(
      (isKept) => isKept && waiting.delete(picture) && picture.load(),
      () => {},
    )
  return () => leave(picture)
}
