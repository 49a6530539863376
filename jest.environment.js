const { setFlagsFromString } = require('node:v8')
const { runInNewContext } = require('node:vm')
const { TestEnvironment } = require('jest-environment-jsdom')

const MAX_IDLE_HEAP = 200e6

setFlagsFromString('--expose-gc')
const collectGarbage = runInNewContext('gc')

/**
 * Keeps the memory of a worker small between its test files. Otherwise it grows to 800 MB, and on a busy machine, freeing
 * them at the end takes longer than the half second after which Jest warns of tests that leak.
 */
module.exports = class extends TestEnvironment {
  async teardown() {
    await super.teardown()
    if (process.memoryUsage().heapUsed > MAX_IDLE_HEAP) collectGarbage()
  }
}
