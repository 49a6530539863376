/** Returns a function that runs async tasks one at a time, in order. A failed task does not stop the next ones. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve()
  return function inTurn<Result>(task: () => Promise<Result>): Promise<Result> {
    const result = last.then(task)
    last = result.catch(() => {})
    return result
  }
}
