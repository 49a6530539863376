/** On a weak network a few pictures come soon one after the other; many at once all come late. */
const AT_ONCE = 4
/** One that takes longer, or never tells that it has come, no longer holds up the others. */
const LONGEST_TURN = 10_000

type Picture = {
  /** False on a covered screen, and in a closed drawer. */
  isInFront: () => boolean
  /** Whether the reader sees its place, when it is in front. */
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
  const inFront = all.filter(({ isInFront }) => isInFront())
  return inFront.find(({ isInView }) => isInView()) ?? inFront[0] ?? all[0]
}

/** Runs a moment after each change: a list that is thrown far takes many pictures away before it draws the new ones. */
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
  if (loading.delete(picture)) queueMicrotask(giveTurns)
}

async function loadIfKept(picture: Picture) {
  if (waiting.has(picture) && (await picture.isKept()) && waiting.delete(picture)) picture.load()
}
/** One after the other: the phone's other modules wait for each look. */
let lookUps = Promise.resolve()

/** Lets the picture load when it is its turn. The result ends that: it has come, failed or gone. */
export function waitForTurn(picture: Picture): () => void {
  waiting.add(picture)
  queueMicrotask(giveTurns)
  lookUps = lookUps.then(() => loadIfKept(picture)).catch(() => {})
  return () => leave(picture)
}
