/// <reference types="nativewind/types" />
declare module '*.css'
/** A picture that ships with the app. */
declare module '*.png' {
  const picture: number
  export default picture
}
