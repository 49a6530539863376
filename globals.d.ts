/// <reference types="nativewind/types" />
declare module '*.css'
/** Images bundled with the app are imported as asset ids. */
declare module '*.png' {
  const picture: number
  export default picture
}
declare namespace NodeJS {
  interface Module {
    /** Metro's API for Fast Refresh. Undefined in release builds. */
    hot?: { dispose(beforeRunningAgain: () => void): void }
  }
}
