/** Rejects when `work` takes longer than `longestMs`. The work itself is not cancelled. */
export async function inTime<Result>(work: Result | Promise<Result>, longestMs: number): Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined
  const tooLong = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Nothing came within ${longestMs} ms`)), longestMs)
  })
  try {
    return await Promise.race([work, tooLong])
  } finally {
    clearTimeout(timer)
  }
}
