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
/** Drawn since `arrange` last ran. */
const newOnes: Picture[] = []
const loading = new Map<Picture, ReturnType<typeof setTimeout>>()

/** Those that the reader sees go first, then the others of the screen in front. */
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

/** Loads those that the phone has, all in one go: each by itself would have React draw once more. */
async function loadKept(pictures: Picture[]) {
  const areKept = await Promise.all(pictures.map(({ isKept }) => isKept()))
  for (const [at, picture] of pictures.entries()) if (areKept[at] && waiting.delete(picture)) picture.load()
}

/** Runs a moment after each change: a list that is thrown far lets go of its pictures before it draws the new ones. */
function arrange() {
  giveTurns()
  void loadKept(newOnes.splice(0).filter((picture) => waiting.has(picture)))
}

function leave(picture: Picture) {
  waiting.delete(picture)
  clearTimeout(loading.get(picture))
  if (loading.delete(picture)) queueMicrotask(arrange)
}

/** Lets the picture load when it is its turn. The result ends that: it has come, failed or gone. */
export function waitForTurn(picture: Picture): () => void {
  waiting.add(picture)
  newOnes.push(picture)
  queueMicrotask(arrange)
  return () => leave(picture)
}
