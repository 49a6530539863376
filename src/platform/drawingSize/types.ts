/** Names the size in which the phone draws: another one after each change of the system's text or display size. */
export type UseDrawingSize = () => string
