/** Starts the comment service for the station's account there. */
export type StartComments = (spotId: string) => Promise<void>
